// Makes one script of a module of ours and all that it needs, to be put into a page.
import { build } from 'vite'

export async function bundle(module: URL): Promise<string> {
  const made = await build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    build: { write: false, lib: { entry: module.pathname, formats: ['iife'], name: 'ours' } },
  })
  const [{ output }] = made as { output: { code: string }[] }[]
  return output[0].code
}
