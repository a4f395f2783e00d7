import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vite'

/** Builds the map library into the static directory beside the start page. */
export default defineConfig({
  publicDir: false,
  build: {
    outDir: fileURLToPath(new URL('../dist/static', import.meta.url)),
    emptyOutDir: false,
    target: 'chrome111',
    lib: {
      entry: fileURLToPath(new URL('index.ts', import.meta.url)),
      name: 'brantel',
      formats: ['iife'],
      fileName: () => 'brantel.js',
    },
  },
})
