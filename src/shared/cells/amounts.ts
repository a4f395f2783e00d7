import { language } from '@/lang'
import { user } from '@/utils/session'

/**
 * Appends the currency, if any, to a formatted amount. Browsers don't break a line between a digit and a Latin letter,
 * so in English a zero-width space stands between them.
 */
export const inCurrency = (amount: string, currency?: string | null): string =>
  currency ? `${amount}${language() === 'en' ? '\u200B' : ''}${currency}` : amount

export const companyCurrency = (): string => String(user().company?.organizationMonetaryValue ?? '')
