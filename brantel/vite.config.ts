import { fileURLToPath } from 'node:url'
import { defineConfig, type BuildEnvironmentOptions } from 'vite'

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url))

/** Builds a classic script (not a module) into `dist/static`. */
const script = (name: string, entry: string): BuildEnvironmentOptions => ({
  outDir: here('../dist/static'),
  emptyOutDir: false,
  lib: { entry: here(entry), name: 'brantel', formats: ['iife'], fileName: () => name },
})

/** Builds `brantel.js`, which every page loads at once, and `brantel-map.js`, which is loaded with the first map. */
export default defineConfig({
  publicDir: false,
  build: { target: 'chrome111' },
  builder: {},
  environments: {
    client: { build: script('brantel.js', 'index.ts') },
    map: { consumer: 'client', build: script('brantel-map.js', 'qv.ts') },
  },
})
