import { Locale } from 'vant'
import vantEnglish from 'vant/es/locale/lang/en-US'
import { ref, triggerRef, watch } from 'vue'
import type { MessageKey } from './keys'
import { addTexts, areLoaded, fetchTexts, textFiles, textFilesOf, textIn, type Language } from './texts'

export type { MessageKey } from './keys'
export type { Language } from './texts'

// `main.ts` sets the initial language. If the cookie were read here, the browser would parse the start-up script
// twice.
const current = ref<Language>('zh')

Locale.add({ 'en-US': vantEnglish })
watch(
  current,
  (code) => {
    // Vant has texts of its own, for instance in pickers and below lists.
    Locale.use(code === 'en' ? 'en-US' : 'zh-CN')
    document.documentElement.lang = code
  },
  { immediate: true, flush: 'sync' },
)

export const t = (key: MessageKey): string => textOf(key)

/** Like `t`, for keys built at run time. A key without a text is returned itself, never the other language's text. */
export const textOf = (key: string): string => textIfAny(key) ?? key

/** Like `textOf`, but undefined if the key has no text, as with an unknown code from the server. */
export const textIfAny = (key: string): string | undefined => textIn(current.value, key)

export const language = (): Language => current.value

/** Joins words or phrases: with spaces in English, without in Chinese. */
export const joinWords = (...words: string[]): string => words.join(language() === 'en' ? ' ' : '')

/** The text files that have been requested so far, in either language. */
const requested = new Set<string>()

function load(files: string[]): Promise<unknown> {
  files.forEach((file) => requested.add(file))
  return fetchTexts(current.value, files)
}

/** Loads the texts of an area in the current language. */
export const loadTextsOf = (area: string): Promise<unknown> => load(textFilesOf(area))

/** Loads all remaining texts in the current language. */
export const loadTexts = (): Promise<unknown> => load(textFiles)

/** For the development server: shows changed texts without a reload. */
export function changeTexts(...change: Parameters<typeof addTexts>): void {
  addTexts(...change)
  triggerRef(current)
}

let latestChoice: Language | undefined

/** Switches the language once all texts requested so far are loaded in it. Fails if they can't be loaded. */
export async function setLanguage(code: Language): Promise<void> {
  latestChoice = code
  while (!areLoaded(code, requested)) await fetchTexts(code, requested)
  if (latestChoice === code) current.value = code
}

/**
 * The value of a field in the current language. In English, this is the value of the English field, which mostly has
 * the same name with "En" appended, unless that field is empty.
 */
export function localizedField(record: object | null | undefined, field: string, englishField = `${field}En`): unknown {
  const fields = record as Record<string, unknown> | null | undefined
  return (language() === 'en' && fields?.[englishField]) || fields?.[field]
}

/** Like `localizedField`, as a function of the record, for the descriptions of cells and options. */
export const localized =
  (field: string, englishField?: string) =>
  (record: object): unknown =>
    localizedField(record, field, englishField) || undefined
