import Cookies from 'js-cookie'
import { Locale } from 'vant'
import kitEnglish from 'vant/es/locale/lang/en-US'
import { ref, shallowReactive, watch } from 'vue'
import { deviceStore } from '@/utils/deviceStore'
import enStart from './en/start'
import type { MessageKey } from './keys'
import zhStart from './zh/start'

export type { MessageKey } from './keys'
export type Language = 'zh' | 'en'

/** The language of the first texts: the cookie, else the user's last choice, else what the phone speaks, else Chinese. */
export function detectInitialLanguage(): Language {
  const chosen = Cookies.get('language') || deviceStore.get('lan')
  if (chosen) return chosen as Language
  const spoken = (navigator.language || '').toLowerCase()
  return (['en', 'zh'] as const).find((code) => spoken.includes(code)) ?? 'zh'
}

interface Texts {
  [name: string]: string | Texts
}

/** Those of the login screen; the others arrive behind it. */
const texts = shallowReactive<Record<Language, Texts>>({ zh: zhStart, en: enStart })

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

/**
 * The text of a key that is put together at run time. A missing text shows its key, never the other language's text.
 */
export function textOf(key: string): string {
  let found: string | Texts | undefined = texts[current.value]
  for (const name of key.split('.')) found = (found as Texts | undefined)?.[name]
  return typeof found === 'string' ? found : key
}

export const language = (): Language => current.value

export function setLanguage(code: Language): void {
  current.value = code
}

/** Applies the language kept on the device; a device without one starts in Chinese. */
export function applyDeviceLanguage(): void {
  const kept = deviceStore.get('lan')
  if (!kept) deviceStore.set('lan', 'zh')
  setLanguage((kept || 'zh') as Language)
}

/**
 * A record's text in the current language: its English twin (the same name with "En" behind it)
 * when the language is English and the twin is filled, else the field itself.
 */
export function inLanguage(record: object | null | undefined, field: string): unknown {
  const fields = record as Record<string, unknown> | null | undefined
  return (language() === 'en' && fields?.[`${field}En`]) || fields?.[field]
}

let loading: Promise<void> | undefined

/** The texts of all screens but the login; they arrive behind it, once. */
export function loadTexts(): Promise<void> {
  loading ??= Promise.all([import('./zh'), import('./en')]).then(
    ([zh, en]) => {
      Object.assign(texts, { zh: zh.default, en: en.default })
    },
    (failure) => {
      loading = undefined
      throw failure
    },
  )
  return loading
}
