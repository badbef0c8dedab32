// The worker that loads files, so that the page isn't blocked.
import { download } from './load-files.ts'
import { serve } from './loading.ts'

serve(globalThis as unknown as MessagePort, (path, come) => download(`${path}?${import.meta.env.RELEASE}`, come))
