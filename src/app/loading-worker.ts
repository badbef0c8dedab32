// Works beside the page, so that the page stays lively while everything loads.
import { download } from './load-files.ts'
import { serve } from './loading.ts'

serve(globalThis as unknown as MessagePort, download)
