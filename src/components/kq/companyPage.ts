import { settings } from '@/utils/settings'

interface CompanyPage {
  /** The company's code from the stored login. */
  company: string
  businessType: string
  /** The query parameters `comp`, `user` and `pwd`, with which the page logs the user in. */
  credentials: string
  language: string
}

/** The address of a customer firm's own page. The address contains the password, so other firms get none. */
export function companyPage({ company, businessType, credentials, language }: CompanyPage): string | undefined {
  const baseUrl = Object.hasOwn(settings.companyWebUrls, company) && settings.companyWebUrls[company]
  if (!baseUrl) return undefined
  // This firm's monitoring page only exists in English.
  const pageLanguage = businessType === 'MONITOR' && company === 'tqmw' ? 'en' : language
  return `${baseUrl}pretreatmentWeb?bustype=${businessType}&${credentials}&lan=${pageLanguage}&device=android`
}
