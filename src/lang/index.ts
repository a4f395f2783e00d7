import Cookies from 'js-cookie'
import { Locale } from 'vant'
import kitEnglish from 'vant/es/locale/lang/en-US'
import { ref, triggerRef, watch } from 'vue'
import { deviceStore } from '@/utils/deviceStore'
import type { MessageKey } from './keys'
import { addTexts, areLoaded, fetchTexts, textFiles, textFilesOf, textIn, type Language } from './texts'

export type { MessageKey } from './keys'
export type { Language } from './texts'

const languages: readonly Language[] = ['en', 'zh']

/** Another application on the same host may use the same names for values such as "zh-CN". */
const asLanguage = (stored: unknown): Language | undefined => languages.find((code) => code === stored)

/** The language of the first texts: the cookie, else the user's last choice, else what the phone speaks, else Chinese. */
export function detectInitialLanguage(): Language {
  const spoken = (navigator.language || '').toLowerCase()
  return (
    asLanguage(Cookies.get('language')) ??
    asLanguage(deviceStore.get('lan')) ??
    languages.find((code) => spoken.includes(code)) ??
    'zh'
  )
}

// Until the start-up has chosen: reading the cookie while this script is evaluated makes the browser parse it again.
const current = ref<Language>('zh')

Locale.add({ 'en-US': kitEnglish })
watch(
  current,
  (code) => {
    // The interface kit has words of its own, on pickers and below lists.
    Locale.use(code === 'en' ? 'en-US' : 'zh-CN')
    document.documentElement.lang = code
  },
  { immediate: true, flush: 'sync' },
)

/** The text of a key in the current language. */
export const t = (key: MessageKey): string => textOf(key)

/** The text of a key that is put together at run time. A missing text shows its key, never the other language's text. */
export const textOf = (key: string): string => textIfAny(key) ?? key

/** The same for a key that may have no text, such as that of a code from the server. */
export const textIfAny = (key: string): string | undefined => textIn(current.value, key)

export const language = (): Language => current.value

/** Joins words or phrases: with spaces in English, without in Chinese. */
export const joinWords = (...words: string[]): string => words.join(language() === 'en' ? ' ' : '')

/** The files that have been asked for, in whichever language. */
const wanted = new Set<string>()

function load(files: string[]): Promise<unknown> {
  files.forEach((file) => wanted.add(file))
  return fetchTexts(current.value, files)
}

/** Fetches what the screens of an area show, in the current language. */
export const loadTextsOf = (area: string): Promise<unknown> => load(textFilesOf(area))

/** Fetches all that is still missing in the current language. */
export const loadTexts = (): Promise<unknown> => load(textFiles)

/** Shows texts that have been changed while the application runs, as the development server does. */
export function changeTexts(...change: Parameters<typeof addTexts>): void {
  addTexts(...change)
  triggerRef(current)
}

let chosen: Language | undefined

/** Takes effect when what is here in the former language is here in this one; fails if it can't be had. */
export async function setLanguage(code: Language): Promise<void> {
  chosen = code
  while (!areLoaded(code, wanted)) await fetchTexts(code, wanted)
  if (chosen === code) current.value = code
}

/** Applies the language kept on the device; a device without one starts in Chinese. */
export function applyDeviceLanguage(): void {
  const kept = asLanguage(deviceStore.get('lan'))
  if (!kept) deviceStore.set('lan', 'zh')
  // Without its texts the screen stays readable in the language it has.
  setLanguage(kept ?? 'zh').catch(() => {})
}

/**
 * A record's text in the current language: its English twin (mostly the same name with "En" behind it)
 * when the language is English and the twin is filled, else the field itself.
 */
export function localizedField(record: object | null | undefined, field: string, twin = `${field}En`): unknown {
  const fields = record as Record<string, unknown> | null | undefined
  return (language() === 'en' && fields?.[twin]) || fields?.[field]
}

/** For a cell or an option: the field in the current language. */
export const localized =
  (field: string, twin?: string) =>
  (record: object): unknown =>
    localizedField(record, field, twin) || undefined
