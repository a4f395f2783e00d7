import type { Plugin } from 'vite'

/** While developing, a changed text takes the place of the one that is shown: the page stays, with what was typed. */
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
