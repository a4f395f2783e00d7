import Cookies from 'js-cookie'
import { setLanguage, type Language } from '@/lang'
import { deviceStore } from './deviceStore'

const languages: readonly Language[] = ['en', 'zh']

/** Ignores other values: another application on the same host may store, for instance, "zh-CN" under the same name. */
const asLanguage = (stored: unknown): Language | undefined => languages.find((code) => code === stored)

/**
 * The language at start: that of the cookie, else the user's last choice, else the browser's language, else Chinese.
 */
export function detectInitialLanguage(): Language {
  const browserLanguage = (navigator.language || '').toLowerCase()
  return (
    asLanguage(Cookies.get('language')) ??
    asLanguage(deviceStore.get('lan')) ??
    languages.find((code) => browserLanguage.includes(code)) ??
    'zh'
  )
}

/** Applies the user's last choice, or else Chinese. Login and Home ignore the cookie and the browser's language. */
export function applyDeviceLanguage(): void {
  const stored = asLanguage(deviceStore.get('lan'))
  if (!stored) deviceStore.set('lan', 'zh')
  // If the texts can't be loaded, the screen stays in the current language.
  setLanguage(stored ?? 'zh').catch(() => {})
}
