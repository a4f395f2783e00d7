import type { Data } from '@/api/call'
import { cardEntries } from '@/shared/cells/cardEntries'
import type { Cell } from '@/shared/cells/lines'
import { firstOf } from '@/shared/cells/values'

/**
 * Merges the rows with the same bill number, and with equal values in the other fields, into one card, which lists the
 * quotations of all yards. Without a number, only rows with the same id belong together.
 */
export const mergedBy =
  (billNumber: string, ...others: string[]) =>
  (rows: Data[]): Data[] => {
    const cards = new Map<string, Data>()
    for (const row of rows) {
      const key = JSON.stringify([billNumber, ...(row[billNumber] ? others : ['id'])].map((field) => row[field] || null))
      const card = cards.get(key)
      if (card) card.quotesVendorList.push(row)
      else cards.set(key, { ...row, quotesVendorList: [row] })
    }
    return [...cards.values()]
  }

export const yardName = firstOf('shipYardName', 'shipyardName')

/** The quotations on a card. `idField` is the field with a quotation's id. */
export const quotationsOnCard = (idField: string, lines: readonly Cell[] = []) =>
  cardEntries({
    field: 'quotesVendorList',
    icon: 'shop-o',
    title: ['rp.repairUnit', (quotation) => yardName(quotation) ?? ''],
    lines,
    opens: (quotation) => ({ name: 'planRepairQuotationDetail', query: { id: quotation[idField] } }),
  })
