import type { Data } from '@/api/call'
import { inCurrency } from '@/shared/cells/amounts'
import { moneyFormat, roundTo, type Amount } from '@/utils/numbers'

type Currency = (bill: Data) => string

export const originalCurrency: Currency = ({ originalCurrencyValue }) => originalCurrencyValue ?? ''

/** An amount with its currency right behind it. None, and 0, show "--". */
export const amount =
  (field: string, currency: Currency = () => '', written = moneyFormat) =>
  (bill: Data) =>
    bill[field] ? inCurrency(written(bill[field]), currency(bill)) : undefined

/** The same with two decimals, but nothing between the thousands. */
export const plainAmount = (field: string, currency?: Currency) =>
  amount(field, currency, (value: Amount) => roundTo(value, 2))
