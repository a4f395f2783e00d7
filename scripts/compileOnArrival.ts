import type { Plugin } from 'vite'

/**
 * Lets the browser compile the start-up script while it downloads. Otherwise the browser compiles each function at its
 * first call, which delays the login screen. The comment in the code is Chrome's hint for this.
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
