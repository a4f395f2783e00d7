import type { Data } from '@/api/call'
import { inCurrency } from '@/shared/cells/amounts'
import { moneyFormat, roundTo, type Amount } from '@/utils/numbers'

type Currency = (bill: Data) => string

export const originalCurrency: Currency = ({ originalCurrencyValue }) => originalCurrencyValue ?? ''

/** The amount with its currency, such as "1,234.50USD". A missing amount and 0 show "--". */
export const formattedAmount =
  (field: string, currency: Currency = () => '', format = moneyFormat) =>
  (bill: Data) =>
    bill[field] ? inCurrency(format(bill[field]), currency(bill)) : undefined

/** The amount without separators between thousands, such as "1234.50USD". */
export const ungroupedAmount = (field: string, currency?: Currency) =>
  formattedAmount(field, currency, (value: Amount) => roundTo(value, 2))
