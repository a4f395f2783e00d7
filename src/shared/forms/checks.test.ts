import { expect, test } from 'vitest'
import { setLanguage, type Language } from '@/lang'
import { refusalOf, required } from './checks'

test.each<[Language, string]>([
  ['zh', '船舶名称不能为空'],
  ['en', 'Vessel cannot be empty'],
])('a refusal is a sentence in %s', async (language, sentence) => {
  await setLanguage(language)
  expect(refusalOf({ vesselId: ' ' }, [required('vesselId', 'common.vessel')])).toBe(sentence)
})
