import type { Data } from '@/api/call'
import { sum, type Amount } from '@/utils/numbers'

/**
 * A bill whose lines have their subtotals, and whose groups have the sums of these. Both know in which currency the
 * bill is written.
 */
export function withSubtotals(bill: Data, subtotalOf: (line: Data) => Amount): Data {
  const { currencyId, compId } = bill
  const deviceList = (bill.deviceList ?? []).map((group: Data) => {
    const partList = (group.partList ?? []).map((line: Data) => ({ ...line, currencyId, subtotal: subtotalOf(line) }))
    const total = partList.length ? sum(partList.map(({ subtotal }: Data) => subtotal)) : undefined
    return { ...group, partList, total, currencyId, compId }
  })
  return { ...bill, deviceList }
}
