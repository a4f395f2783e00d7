import type { Call, Data } from '@/api/call'
import type { RouteName } from '@/router/table'

/** The bills before and after a bill, such as the application before an order and the statement after it. */
export interface RelatedBills {
  /** Loads the bills by the record's id. Without a call, they are in the record's "relevantBillList". */
  call?: Call<Data[]>
  /** For each kind of bill, by its code or name: the screen, and the name of the id in the address. */
  screens: Readonly<Record<string, readonly [screen: RouteName, idName: string]>>
}

export const screensOf = ({ screens }: RelatedBills): RouteName[] => Object.values(screens).map(([screen]) => screen)
