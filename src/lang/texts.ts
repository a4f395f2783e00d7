import enStart from './en/start'
import zhStart from './zh/start'

export type Language = 'zh' | 'en'

interface Texts {
  [name: string]: string | Texts
}

/** Those of the login screen; the others arrive behind it, and no screen is drawn before its own are here. */
const texts: Record<string, Texts> = { zh: zhStart, en: enStart }

export function textIn(code: Language, key: string): string | undefined {
  let found: string | Texts | undefined = texts[code]
  for (const name of key.split('.')) found = (found as Texts | undefined)?.[name]
  return typeof found === 'string' ? found : undefined
}

/** The files of texts that haven't arrived yet, by language and name: "./en/areas/cert.ts". */
const awaited = import.meta.glob<Texts>(['./*/index.ts', './*/areas/**/*.ts', '!./*/areas/none.ts'], { import: 'default' })

/** The names of all files, the same in both languages. */
export const textFiles = Object.keys(awaited).flatMap((path) => (path.startsWith('./zh/') ? path.slice('./zh/'.length) : []))

/**
 * The files that an area's screens need: the common one, and the file or the folder with the area's name. A file
 * named after a folder of areas serves them all.
 */
export const textFilesOf = (area: string): string[] =>
  textFiles.filter((file) => {
    const owner = file.replace(/^areas\/|\.ts$/g, '')
    return owner === 'index' || `${owner}/`.startsWith(`${area}/`) || area.startsWith(`${owner}/`)
  })

const missing = (code: Language, files: Iterable<string>) =>
  [...files].map((file) => `./${code}/${file}`).filter((path) => path in awaited)

export const areLoaded = (code: Language, files: Iterable<string>): boolean => !missing(code, files).length

const joined = (under: Texts = {}, over: Texts): Texts => ({
  ...under,
  ...Object.fromEntries(
    Object.entries(over).map(([name, text]) => [
      name,
      typeof text === 'string' ? text : joined(under[name] as Texts | undefined, text),
    ]),
  ),
})

export const addTexts = (code: Language, arrived: Texts): void => void (texts[code] = joined(texts[code], arrived))

export const fetchTexts = (code: Language, files: Iterable<string>): Promise<unknown> =>
  Promise.all(
    missing(code, files).map(async (path) => {
      addTexts(code, await awaited[path]!())
      delete awaited[path]
    }),
  )
