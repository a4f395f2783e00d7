import Cookies from 'js-cookie'
import { Locale } from 'vant'
import { beforeEach, describe, expect, it, test, vi } from 'vitest'
import { applyDeviceLanguage, detectInitialLanguage, localizedField, language, setLanguage, t, textOf } from '.'

beforeEach(() => {
  localStorage.clear()
  Cookies.remove('language')
  return setLanguage('zh')
})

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

describe('texts', () => {
  it('follow the language, including those of Vant', () => {
    const shown = () => [t('common.delete'), Locale.messages().cancel]
    expect(shown()).toEqual(['删除', '取消'])
    setLanguage('en')
    expect(shown()).toEqual([' Delete', 'Cancel'])
  })

  it('show their key if they are missing, never the other language', () => {
    expect(textOf('network.400')).toContain('0755-31415926')
    setLanguage('en')
    expect(['network.400', 'network.502', 'nowhere.at.all'].map(textOf)).toEqual([
      'network.400',
      'network.502',
      'nowhere.at.all',
    ])
  })
})

test.each([
  ['en', { deptName: '甲板部', deptNameEn: 'Deck' }, 'Deck'],
  ['zh', { deptName: '甲板部', deptNameEn: 'Deck' }, '甲板部'],
  ['en', { deptName: '甲板部', deptNameEn: '' }, '甲板部'],
  ['en', undefined, undefined],
] as const)('in %s, %j is shown as %j', (code, record, shown) => {
  setLanguage(code)
  expect(localizedField(record, 'deptName')).toBe(shown)
})
