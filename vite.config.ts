import { defineConfig } from 'vitest/config'

export default defineConfig({
  // The phone's app opens the page from a folder of its own.
  base: './',
  publicDir: 'made/public',
  build: { target: 'es2022' },
  // However busy the machine is: only a fault takes this long.
  test: { testTimeout: 600_000, hookTimeout: 600_000, expect: { poll: { timeout: 120_000 } } },
})
