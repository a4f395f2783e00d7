import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vitest/config'
import { agreementPages } from './scripts/agreementPages.ts'
import { compileOnArrival } from './scripts/compileOnArrival.ts'

const resolve = { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } }

export default defineConfig({
  base: './',
  plugins: [vue(), agreementPages(), compileOnArrival()],
  resolve,
  define: {
    __VUE_OPTIONS_API__: false,
    __VUE_PROD_DEVTOOLS__: false,
    __VUE_PROD_HYDRATION_MISMATCH_DETAILS__: false,
  },
  build: {
    target: 'chrome111',
    chunkSizeWarningLimit: 1200,
    rolldownOptions: {
      // Each request takes long on a poor connection. So the modules of the first screen are one chunk, and those that
      // several areas share are another.
      output: {
        // Many web servers send .mjs files as plain text, which browsers refuse to run as a script.
        assetFileNames: ({ names }) => `assets/[name]-[hash]${names[0]?.endsWith('.mjs') ? '.js' : '[extname]'}`,
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'] },
            { name: 'shared', minShareCount: 2 },
          ],
        },
      },
      // Don't warn that the login screen is in the first chunk although the router imports it dynamically.
      checks: { ineffectiveDynamicImport: false },
    },
  },
  test: {
    // The time zone of the users. Until eight in the morning there, the date in UTC is still yesterday.
    env: { TZ: 'Asia/Shanghai' },
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          environment: 'jsdom',
          setupFiles: 'scripts/unitSetup.ts',
          include: ['{src,brantel}/**/*.test.ts'],
          restoreMocks: true,
          // The first test that imports an area waits until all its screens are compiled.
          testTimeout: 30_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'screens',
          setupFiles: ['scripts/sampleDay.ts', 'scripts/unitSetup.ts'],
          include: ['{server,tests/screens}/**/*.test.ts'],
          // A test that tries all screens takes minutes, and far longer on a slow or busy computer.
          testTimeout: 3_600_000,
          hookTimeout: 3_600_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          setupFiles: 'scripts/sampleDay.ts',
          include: ['tests/*.test.ts'],
          globalSetup: 'tests/setup.ts',
          testTimeout: 60_000,
          hookTimeout: 60_000,
          // Each test file starts a browser, which keeps two processor cores busy.
          expect: { poll: { timeout: 10_000 } },
          maxWorkers: '50%',
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
})
