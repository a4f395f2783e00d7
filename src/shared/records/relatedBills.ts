import type { Call, Data } from '@/api/call'
import type { RouteName } from '@/router/table'

/** The bills that lead to a bill and follow from it: the application before an order, the statement behind it. */
export interface RelatedBills {
  /** The call that finds them by the record's id. Without it the record brings them itself, in "relevantBillList". */
  call?: Call<Data[]>
  /** The screen of each kind of bill and the name of the id in its address, by the kind's code or by its name. */
  screens: Readonly<Record<string, readonly [screen: RouteName, idName: string]>>
}

export const screensOf = ({ screens }: RelatedBills): RouteName[] => Object.values(screens).map(([screen]) => screen)
