import type { AreaFile } from './areaFiles'
import type zh from './zh'

/** The dotted keys of a tree of texts. */
type KeysOf<Texts> = {
  [Name in keyof Texts & (string | number)]: Texts[Name] extends string ? `${Name}` : `${Name}.${KeysOf<Texts[Name]>}`
}[keyof Texts & (string | number)]

type KeysOfFile<File> = File extends { default: infer Texts } ? KeysOf<Texts> : never

export type MessageKey = KeysOf<typeof zh> | KeysOfFile<AreaFile>

/**
 * What the English texts of a namespace look like, given the Chinese ones: the same keys,
 * but for those that stand in Chinese alone.
 */
export type EnglishOf<Chinese, ChineseOnly extends string | number = never> = {
  [Name in Exclude<keyof Chinese, ChineseOnly>]: Chinese[Name] extends string ? string : EnglishOf<Chinese[Name], ChineseOnly>
}
