/*
 * Checks that texts, Vant's own words and record fields follow the chosen language. The language
 * is shared module state, so Chinese is restored before each test.
 */
import { Locale } from 'vant'
import { beforeEach, describe, expect, it, test } from 'vitest'
import { localizedField, setLanguage, t, textOf } from '.'

beforeEach(() => setLanguage('zh'))

describe('texts', () => {
  it('follow the language, including those of Vant', () => {
    const shown = () => [t('common.delete'), Locale.messages().cancel]
    expect(shown()).toEqual(['删除', '取消'])
    // Needs no await: no text files have been requested here, so `setLanguage` reaches its
    // assignment synchronously, and the sync watcher switches Vant at once.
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

// An empty English field falls back to the Chinese one, and a missing record gives undefined
// instead of throwing.
test.each([
  ['en', { deptName: '甲板部', deptNameEn: 'Deck' }, 'Deck'],
  ['zh', { deptName: '甲板部', deptNameEn: 'Deck' }, '甲板部'],
  ['en', { deptName: '甲板部', deptNameEn: '' }, '甲板部'],
  ['en', undefined, undefined],
] as const)('in %s, %j is shown as %j', (code, record, shown) => {
  setLanguage(code)
  expect(localizedField(record, 'deptName')).toBe(shown)
})
