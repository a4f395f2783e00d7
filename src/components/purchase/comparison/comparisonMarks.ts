import type { Data } from '@/api/call'
import { isCode } from '@/utils/isCode'
import { isSet } from '@/utils/isSet'
import { emptyTxt, roundTo, sum, toNumber } from '@/utils/numbers'

/**
 * The result of a quotation in its comparison: proposed for approval, finally chosen, not chosen, or left out. `open`
 * means that the buyers are still choosing.
 */
export type Mark = 'proposed' | 'chosen' | 'notChosen' | 'leftOut' | 'open'

const partsOf = ({ deviceList }: Data): Data[] => (deviceList ?? []).flatMap(({ partList }: Data) => partList ?? [])

/** Whether the comparison buys any line of the quotation. */
function isSelected(comparison: Data, quotation: Data): boolean {
  const bought = new Set(partsOf(comparison).map(({ quotesDetailId }) => String(quotesDetailId)))
  return partsOf(quotation).some(({ id }) => bought.has(String(id)))
}

function markByTask({ btnApprove, btnEdit }: Data, quotation: Data, selected: boolean): Mark {
  if (isSet(btnApprove)) return selected ? 'proposed' : 'notChosen'
  if (isSet(btnEdit)) return 'open'
  return isSet(quotation.controlBtn1) ? 'chosen' : 'notChosen'
}

/** The mark by the status codes of both. It takes precedence over `markByTask`. */
function markByStatus(comparison: Data, quotation: Data, selected: boolean): Mark | undefined {
  const status = String(quotation.status)
  switch (String(comparison.status)) {
    case '46':
    case '60':
      return ({ '46': 'chosen', '60': 'chosen', '45': 'notChosen', '31': 'leftOut' } as const)[status]
    case '44':
      if (status !== '33') return 'leftOut'
      return selected ? 'proposed' : 'notChosen'
    case '35':
      return 'open'
    case '34':
    case '42':
      return status === '33' ? 'open' : 'leftOut'
    case '31':
      return status === '31' ? 'leftOut' : undefined
  }
}

/** The purchase amount of a quotation. That of a recommended one excludes the freight. */
function purchaseAmount(quotation: Data, isBought: boolean): string {
  const { gyRecommend, afterDiscountLower, transFee, currencyName } = quotation
  const inCurrency = (amount: string) => `${amount} ${currencyName ?? ''}`.trimEnd()
  if (gyRecommend && !isCode(gyRecommend, '0', '1')) return ''
  if (isCode(gyRecommend, '1')) return inCurrency(afterDiscountLower ? roundTo(afterDiscountLower, 2) : '0')
  return inCurrency(roundTo(isBought && toNumber(afterDiscountLower) ? sum([afterDiscountLower, transFee]) : 0, 2))
}

/** Adds the mark and the purchase amount to each quotation of a comparison. */
export const withMarks =
  (amountLeftOut = emptyTxt) =>
  (comparison: Data): Data => ({
    ...comparison,
    quotesList: (comparison.quotesList ?? []).map((quotation: Data) => {
      const selected = isSelected(comparison, quotation)
      const byTask = markByTask(comparison, quotation, selected)
      const mark = markByStatus(comparison, quotation, selected) ?? byTask
      const isBought = ['proposed', 'chosen'].includes(mark === 'open' ? byTask : mark)
      return {
        ...quotation,
        mark,
        purchaseAmount: mark === 'leftOut' ? amountLeftOut : purchaseAmount(quotation, isBought),
      }
    }),
  })
