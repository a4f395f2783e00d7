import enStart from './en/start'
import zhStart from './zh/start'

export type Language = 'zh' | 'en'

interface Texts {
  [name: string]: string | Texts
}

/** The loaded texts. Those of the login screen are part of the start-up script; other screens load theirs first. */
const texts: Record<string, Texts> = { zh: zhStart, en: enStart }

export function textIn(code: Language, key: string): string | undefined {
  let node: string | Texts | undefined = texts[code]
  for (const name of key.split('.')) node = (node as Texts | undefined)?.[name]
  return typeof node === 'string' ? node : undefined
}

/** The loaders of text files that aren't loaded yet, by path, such as "./en/areas/cert.ts". No screen needs `unused.ts`. */
const loaders = import.meta.glob<Texts>(['./*/index.ts', './*/areas/**/*.ts', '!./*/areas/unused.ts'], { import: 'default' })

/** The names of all files, the same in both languages. */
export const textFiles = Object.keys(loaders).flatMap((path) => (path.startsWith('./zh/') ? path.slice('./zh/'.length) : []))

/**
 * The files that an area's screens need: `index.ts`, and the file or folder with the area's name. For the area
 * "operation/cargo", that includes `areas/operation.ts`, which all areas under "operation" share.
 */
export const textFilesOf = (area: string): string[] =>
  textFiles.filter((file) => {
    const owner = file.replace(/^areas\/|\.ts$/g, '')
    return owner === 'index' || `${owner}/`.startsWith(`${area}/`) || area.startsWith(`${owner}/`)
  })

const missing = (code: Language, files: Iterable<string>) =>
  [...files].map((file) => `./${code}/${file}`).filter((path) => path in loaders)

export const areLoaded = (code: Language, files: Iterable<string>): boolean => !missing(code, files).length

const merge = (old: Texts = {}, added: Texts): Texts => ({
  ...old,
  ...Object.fromEntries(
    Object.entries(added).map(([name, text]) => [
      name,
      typeof text === 'string' ? text : merge(old[name] as Texts | undefined, text),
    ]),
  ),
})

export const addTexts = (code: Language, added: Texts): void => void (texts[code] = merge(texts[code], added))

export const fetchTexts = (code: Language, files: Iterable<string>): Promise<unknown> =>
  Promise.all(
    missing(code, files).map(async (path) => {
      addTexts(code, await loaders[path]!())
      delete loaders[path]
    }),
  )
