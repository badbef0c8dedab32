import { defineConfig } from 'vitest/config'

export default defineConfig({
  // The phone's app opens the page from a folder of its own.
  base: './',
  publicDir: 'made/public',
  build: { target: 'es2022' },
  // Whole levels are played, all at once, and the machine may be busy.
  test: { testTimeout: 60_000 },
})
