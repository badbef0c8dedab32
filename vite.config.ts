import { defineConfig } from 'vite'

export default defineConfig({
  // The phone's app opens the page from a folder of its own.
  base: './',
  publicDir: 'made/public',
  build: { target: 'es2022' },
})
