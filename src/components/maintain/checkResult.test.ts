/*
 * Pins down that `resultOf` treats numbers and their texts alike, and keeps an empty result apart
 * from null and undefined.
 */
import { expect, test } from 'vitest'
import { resultOf } from './checkResult'

test.each([
  [0, '否'],
  ['0', '否'],
  ['', undefined],
  [1, '是'],
  ['1', '是'],
  [2, '不适用'],
  [null, '不适用'],
  [undefined, '不适用'],
])('an item with the result %j reads %s', (checkResult, text) => {
  expect(resultOf({ checkResult })).toBe(text)
})
