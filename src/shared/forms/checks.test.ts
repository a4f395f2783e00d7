/*
 * Pins down which texts pass as whole numbers and amounts, and that an error text follows the
 * language in use.
 */
import { expect, test } from 'vitest'
import { setLanguage, type Language } from '@/lang'
import { isAmount, isWholeNumber, firstError, required } from './checks'

// `0.00` has the form of an amount but fails because it isn't more than 0.
test.each([
  ['0', true, false],
  ['007', true, true],
  ['12', true, true],
  ['12.5', false, true],
  ['0.50', false, true],
  ['0.00', false, false],
  ['12.345', false, false],
  ['-1', false, false],
  ['1e3', false, false],
  ['', false, false],
])('"%s" is a whole number: %s, an amount: %s', (text, whole, amount) => {
  expect([isWholeNumber(text), isAmount(text)]).toEqual([whole, amount])
})

test.each<[Language, string]>([
  ['zh', '船舶名称不能为空'],
  ['en', 'Vessel cannot be empty'],
])('the error text is a sentence in %s', async (language, sentence) => {
  // `firstError` builds the text when a rule fails, so the language has to be set before.
  await setLanguage(language)
  expect(firstError({ vesselId: ' ' }, [required('vesselId', 'common.vessel')])).toBe(sentence)
})
