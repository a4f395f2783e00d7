/*
 * Checks how the language is chosen at start and how the stored choice is applied later. Cookie,
 * local storage and language are shared by the tests and therefore reset each time.
 */
import Cookies from 'js-cookie'
import { beforeEach, expect, test, vi } from 'vitest'
import { language, setLanguage } from '@/lang'
import { applyDeviceLanguage, detectInitialLanguage } from './deviceLanguage'

beforeEach(() => {
  localStorage.clear()
  Cookies.remove('language')
  // Returning the promise makes each test wait until the language has been set.
  return setLanguage('zh')
})

// The cookie comes first, then the stored choice, then the browser. Values other than the two
// known codes are passed over, so 'zh-CN' and 'zh_CN' leave the decision to 'en-GB'.
test.each<[cookie: string | undefined, browserLanguage: string, initial: string, lan?: string]>([
  ['en', 'zh-CN', 'en'],
  [undefined, 'en-AU', 'en'],
  [undefined, 'zh-TW', 'zh'],
  [undefined, 'fr-FR', 'zh'],
  [undefined, 'zh-CN', 'en', 'en'],
  ['zh', 'en-GB', 'zh', 'en'],
  // Another application on the same host may store other values under both names.
  ['zh-CN', 'en-GB', 'en', 'zh_CN'],
])('with cookie %j and browser language %s, the initial language is %s; stored: %j', (cookie, browserLanguage, initial, lan) => {
  if (cookie) Cookies.set('language', cookie)
  if (lan) localStorage.setItem('lan', lan)
  vi.spyOn(navigator, 'language', 'get').mockReturnValue(browserLanguage)
  expect(detectInitialLanguage()).toBe(initial)
})

test.each([
  ['en', 'en'],
  ['', 'zh'],
  ['en-GB', 'zh'],
])('with %j stored on the device, %s is applied and stored', (lan, applied) => {
  localStorage.setItem('lan', lan)
  applyDeviceLanguage()
  expect([language(), localStorage.getItem('lan')]).toEqual([applied, applied])
})
