import { listOf, type Data } from '@/api/call'
import type { Cell } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'

const quantitiesIn = (entries: unknown, ...kinds: string[]): Cell[] =>
  listOf(entries).flatMap((entry) =>
    kinds.map((kind): Cell => [{ label: () => entry[`${kind}Name`] }, () => valueOf(entry, `${kind}Value`)]),
  )

/** The cargo quantities at each port. The server sends their labels too. */
export const quantities = (log: Data): Cell[] => [
  ...quantitiesIn(log.shipsWeightDataLoadingList, 'primaryQuantity', 'afterLoading'),
  ...quantitiesIn(log.shipsWeightDataDischargeList, 'beforeUnloading'),
]
