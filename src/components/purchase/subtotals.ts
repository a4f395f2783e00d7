import type { Data } from '@/api/call'
import { sum, type Amount } from '@/utils/numbers'

/** Adds a subtotal to each line of a bill and a total to each group. Both get the bill's company and currency code. */
export function withSubtotals(bill: Data, subtotalOf: (line: Data) => Amount): Data {
  const { currencyId, compId } = bill
  const deviceList = (bill.deviceList ?? []).map((group: Data) => {
    const partList = (group.partList ?? []).map((line: Data) => ({ ...line, currencyId, compId, subtotal: subtotalOf(line) }))
    const total = partList.length ? sum(partList.map(({ subtotal }: Data) => subtotal)) : undefined
    return { ...group, partList, total, currencyId, compId }
  })
  return { ...bill, deviceList }
}
