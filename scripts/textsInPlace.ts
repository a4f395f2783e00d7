import type { Plugin } from 'vite'

/** For the development server: shows changed texts without a reload, so that the page keeps its input. */
export const textsInPlace = (): Plugin => ({
  name: 'texts-in-place',
  transform(code, id) {
    const language = /\/src\/lang\/(zh|en)\/(?:index|start|areas\/.*)\.ts$/.exec(id)?.[1]
    if (!language) return
    return `${code}
import.meta.hot.accept(async (changed) => {
  const { changeTexts } = await import('/src/lang/index.ts')
  changeTexts('${language}', changed.default)
})`
  },
})
