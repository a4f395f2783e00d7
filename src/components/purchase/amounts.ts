import { cachedCall } from '@/api/cachedCall'
import type { Data } from '@/api/call'
import { codeRow } from '@/api/codes'
import { companyCompanyInfo } from '@/api/shared'
import { t } from '@/lang'
import { inCurrency } from '@/shared/cells/amounts'
import type { CustomLabel } from '@/shared/cells/lines'
import { isSet } from '@/utils/isSet'
import { emptyTxt, roundTo, toNumber, type Amount } from '@/utils/numbers'

/** An amount with two decimals, followed by its currency. "--" if the amount is no number. */
export function formatAmount(value: Amount, currency?: string | null): string {
  const amount = roundTo(value, 2)
  return amount === emptyTxt ? amount : inCurrency(amount, currency)
}

/** A price with all its decimals, at least two, so that users can check the subtotal. */
export function fullPrice(price: Amount): string {
  const decimals = String(price ?? '').split('.')[1]?.length ?? 0
  return roundTo(price, Math.max(2, decimals))
}

export const price = (field: string) => (line: Data) => (line[field] ? fullPrice(line[field]) : undefined)

/** The name of a bill's currency. The bill's groups and lines can be passed too, because they have its code. */
export const currencyOf = ({ currencyId, compId }: Data): string =>
  codeRow('CURRENCY', currencyId, compId)?.parameterValue ?? ''

const companies = cachedCall<Data>(companyCompanyInfo)

/** The accounting currency of the bill's company, or of the user's company if the bill names none. */
export const companyCurrencyOf = ({ compId }: Data): string | undefined =>
  companies(compId ? { compId } : {})?.organizationMonetaryValue || undefined

export const taxRate: CustomLabel = { label: () => `${t('cg.sparePurchase.taxRate')} (%)` }

/** The tax rate of a bill. A missing rate is shown as 0. */
export const taxOrNone = ({ taxRate }: Data): string | number => (taxRate ? `${taxRate}%` : 0)

/** Says whether the discount includes the freight. */
export const freightNote = ({ discountFlag }: Data): string =>
  t(isSet(discountFlag) ? 'cg.addDiscount' : 'cg.notDiscount')

/** The freight and whether the discount includes it. Free transport counts as missing. */
export const freight = (bill: Data): string | undefined =>
  toNumber(bill.transFee) ? `${bill.transFee}${freightNote(bill)}` : undefined
