import type { Plugin } from 'vite'

/**
 * Asks the browser to compile the start-up script while it arrives. Otherwise each function is compiled
 * when it first runs, and the login screen waits for all of them.
 */
export const compileOnArrival = (): Plugin => ({
  name: 'compile-on-arrival',
  apply: 'build',
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const file of Object.values(bundle)) {
        if (file.type === 'chunk' && file.isEntry) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
      }
    },
  },
})
