import type { AreaFile } from './areaFiles'
import type zh from './zh'

/** The keys of nested texts, such as 'common.delete'. */
type KeysOf<Texts> = {
  [Name in keyof Texts & (string | number)]: Texts[Name] extends string ? `${Name}` : `${Name}.${KeysOf<Texts[Name]>}`
}[keyof Texts & (string | number)]

type KeysOfFile<File> = File extends { default: infer Texts } ? KeysOf<Texts> : never

export type MessageKey = KeysOf<typeof zh> | KeysOfFile<AreaFile>

/** The type of a namespace's English texts: they have the same keys as the Chinese ones, except for `ChineseOnly`. */
export type EnglishOf<Chinese, ChineseOnly extends string | number = never> = {
  [Name in Exclude<keyof Chinese, ChineseOnly>]: Chinese[Name] extends string ? string : EnglishOf<Chinese[Name], ChineseOnly>
}
