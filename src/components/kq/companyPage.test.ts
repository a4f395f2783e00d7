import { afterEach, expect, test } from 'vitest'
import { settings } from '@/utils/settings'
import { companyPage } from './companyPage'

afterEach(() => {
  settings.companyWebUrls = {}
})

const page = { businessType: 'MONITOR', credentials: 'comp=c&user=u&pwd=p1', language: 'zh' }

test('the address contains the login, and a language that the page supports', () => {
  settings.companyWebUrls = { tqmw: 'https://one.example/#/', plvd: 'https://two.example/#/' }
  const query = 'pretreatmentWeb?bustype=MONITOR&comp=c&user=u&pwd=p1'
  expect(companyPage({ ...page, company: 'tqmw' })).toBe(`https://one.example/#/${query}&lan=en&device=android`)
  expect(companyPage({ ...page, company: 'plvd' })).toBe(`https://two.example/#/${query}&lan=zh&device=android`)
})

test('a firm without its own page gets no address, so that no password is sent', () => {
  expect(companyPage({ ...page, company: 'Corvana' })).toBeUndefined()
  expect(companyPage({ ...page, company: 'constructor' })).toBeUndefined()
})
