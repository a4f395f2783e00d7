/*
 * Checks the ranking of tapped menu entries and that users sharing a phone are counted separately.
 */
import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { ownTaps, useAppStore } from './app'

const entry = (ruleName: string, zhName = ruleName) => ({
  ruleName,
  zhName,
  icon: '',
  routerName: ruleName,
  isShow: 1,
  businessType: 'none',
})

beforeEach(() => setActivePinia(createPinia()))

test('functions are sorted by their number of taps, and counted for each user', () => {
  const app = useAppStore()
  const ranking = () => app.funClickCount.map(({ ruleName, count }) => `${ruleName}${count}`).join(' ')
  for (const name of ['a', 'b', 'c', 'a', 'b', 'c', 'a']) app.clickFun(entry(name))
  expect(ranking()).toBe('a3 b2 c2')
  app.clickFun(entry('c', 'renamed'))
  app.clickFun(entry('d'))
  // The fourth tap on new names adds `d` with 1, while `c` reaches 3 but stays behind `a`, because
  // sorting keeps the order of equal counts.
  expect(ranking()).toBe('a3 c3 b2 d1')
  // A later tap raises the count only, so the first name stays.
  expect(app.funClickCount[1]!.zhName).toBe('c')

  writeRecord('userInfo', { userId: 'next' })
  app.clickFun(entry('e'))
  writeRecord('userInfo', { userId: 'last' })
  app.clickFun(entry('e'))
  // The tap by 'next' has its own entry and isn't added.
  expect(ownTaps(app.funClickCount).filter(({ ruleName }) => ruleName === 'e')).toMatchObject([{ count: 1 }])
})
