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
      // On a poor connection each request counts: what the first screen needs comes in one piece, and so does what
      // several areas share.
      output: {
        // Many web servers send a .mjs file as plain text, and browsers run no such script.
        assetFileNames: ({ names }) => `assets/[name]-[hash]${names[0]?.endsWith('.mjs') ? '.js' : '[extname]'}`,
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'] },
            { name: 'shared', minShareCount: 2 },
          ],
        },
      },
      // The login screen is in that piece, though the router asks for it like for any other.
      checks: { ineffectiveDynamicImport: false },
    },
  },
  test: {
    // Where the users are: there, the first eight hours of a day belong to the day before in UTC.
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
          // Whichever test is the first to open an area waits for all its screens to be compiled.
          testTimeout: 30_000,
        },
      },
      {
        extends: true,
        test: {
          name: 'screens',
          setupFiles: ['scripts/sampleDay.ts', 'scripts/unitSetup.ts'],
          include: ['{server,tests/screens}/**/*.test.ts'],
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
          // Several browsers share the machine, and each keeps two processors busy.
          expect: { poll: { timeout: 10_000 } },
          maxWorkers: '50%',
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
})
