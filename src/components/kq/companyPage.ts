import { settings } from '@/utils/settings'

interface Visit {
  /** The company's code, as the login remembers it. */
  company: string
  businessType: string
  /** The pairs `comp`, `user` and `pwd`, with which the page signs the user in. */
  loginText: string
  language: string
}

/** The address of a customer firm's page; nothing for a firm without one, so that no password goes anywhere else. */
export function companyPage({ company, businessType, loginText, language }: Visit): string | undefined {
  const root = Object.hasOwn(settings.companyWebUrls, company) && settings.companyWebUrls[company]
  if (!root) return undefined
  // This page of the one firm exists in English alone.
  const shown = businessType === 'MONITOR' && company === 'tqmw' ? 'en' : language
  return `${root}pretreatmentWeb?bustype=${businessType}&${loginText}&lan=${shown}&device=android`
}
