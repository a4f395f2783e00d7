import { language } from '@/lang'
import { user } from '@/utils/session'

/**
 * An amount as it is written, with its currency right behind it; one without a name adds nothing. A long amount may
 * break there, but not within the number: between digits and Latin letters the browser needs to be told.
 */
export const inCurrency = (written: string, currency?: string | null): string =>
  currency ? `${written}${language() === 'en' ? '\u200B' : ''}${currency}` : written

/** The currency in which the user's company keeps its books. */
export const companyCurrency = (): string => String(user().company?.organizationMonetaryValue ?? '')
