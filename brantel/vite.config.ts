import { fileURLToPath } from 'node:url'
import { defineConfig, type BuildEnvironmentOptions } from 'vite'

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url))

/** A classic script in the static directory beside the start page. */
const script = (name: string, entry: string): BuildEnvironmentOptions => ({
  outDir: here('../dist/static'),
  emptyOutDir: false,
  lib: { entry: here(entry), name: 'brantel', formats: ['iife'], fileName: () => name },
})

/** Builds the map library: the little that every page needs at once, and the map itself, which follows on demand. */
export default defineConfig({
  publicDir: false,
  build: { target: 'chrome111' },
  builder: {},
  environments: {
    client: { build: script('brantel.js', 'index.ts') },
    map: { consumer: 'client', build: script('brantel-map.js', 'qv.ts') },
  },
})
