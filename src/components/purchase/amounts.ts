import { cachedCall } from '@/api/cachedCall'
import type { Data } from '@/api/call'
import { codeRow, type CodeList } from '@/api/codes'
import { companyCompanyInfo } from '@/api/shared'
import { t } from '@/lang'
import { inCurrency } from '@/shared/cells/amounts'
import type { OwnLabel } from '@/shared/cells/lines'
import { roundTo, type Amount } from '@/utils/numbers'

/** An amount as bills write it: two decimals, and its currency right behind them. */
export const formatAmount = (value: Amount, currency?: string | null): string => inCurrency(roundTo(value, 2), currency)

/** A price with all its decimals, so that its product can be checked; at least two. */
export function fullPrice(price: Amount): string {
  const decimals = String(price ?? '').split('.')[1]?.length ?? 0
  return roundTo(price, Math.max(2, decimals))
}

export const price = (field: string) => (line: Data) => (line[field] ? fullPrice(line[field]) : undefined)

/** The name of the currency in which a bill is written; the heading and the lines of one know its code too. */
export const currencyOf = ({ currencyId, compId }: Data): string =>
  codeRow('CURRENCY', currencyId, compId)?.parameterValue ?? ''

/** The text of a code from the list of the user's own company, whichever the bill belongs to. */
export const ownCompanyCodeText = (list: CodeList, field: string) => (bill: Data) =>
  codeRow(list, bill[field])?.parameterValue || undefined

const companies = cachedCall<Data>(companyCompanyInfo)

/** The currency in which the company of a bill keeps its books; that of the user, if the bill names none. */
export const companyCurrencyOf = ({ compId }: Data): string | undefined =>
  companies(compId ? { compId } : {})?.organizationMonetaryValue || undefined

export const taxRate: OwnLabel = { label: () => `${t('cg.sparePurchase.taxRate')} (%)` }

/** A bill that names no rate has one of 0. */
export const taxOrNone = ({ taxRate }: Data): string | number => (taxRate ? `${taxRate}%` : 0)

/** Whether the discount counts for the freight too. */
export const freightNote = ({ discountFlag }: Data): string => t(discountFlag ? 'cg.addDiscount' : 'cg.notDiscount')

/** What the transport costs; nothing where it is free. */
export const freight = (bill: Data): string | undefined =>
  Number(bill.transFee) ? `${bill.transFee}${freightNote(bill)}` : undefined
