import { afterEach, expect, test } from 'vitest'
import { settings } from '@/utils/settings'
import { companyPage } from './companyPage'

afterEach(() => {
  settings.companyWebUrls = {}
})

const visit = { businessType: 'MONITOR', loginText: 'comp=c&user=u&pwd=p1', language: 'zh' }

test('the page is told who comes, in the language that it knows', () => {
  settings.companyWebUrls = { tqmw: 'https://one.example/#/', plvd: 'https://two.example/#/' }
  const query = 'pretreatmentWeb?bustype=MONITOR&comp=c&user=u&pwd=p1'
  expect(companyPage({ ...visit, company: 'tqmw' })).toBe(`https://one.example/#/${query}&lan=en&device=android`)
  expect(companyPage({ ...visit, company: 'plvd' })).toBe(`https://two.example/#/${query}&lan=zh&device=android`)
})

test('a firm without a page of its own gets no address, and no password leaves', () => {
  expect(companyPage({ ...visit, company: 'Corvana' })).toBeUndefined()
  expect(companyPage({ ...visit, company: 'constructor' })).toBeUndefined()
})
