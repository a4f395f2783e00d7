import type { Row, WorkState } from '../kit'
import { daysFromToday } from './fleet'

/**
 * Describes chains of bills in which each bill follows from the previous one, such as application, quotation and order.
 * `bills` has them in this order, with the letters of their numbers and the days since the first bill. Index 0 is the
 * latest chain.
 */
export function chain<Bill extends string>(
  bills: Record<Bill, readonly [letters: string, after: number]>,
  /** The day of the first bill, counted from today. */
  begunOn: (index: number) => number,
  /** The last bill that exists. It may still wait for a decision. */
  lastOf: (index: number) => Bill,
  /** All bills of chains with a higher index are approved. */
  lastUndecided = Infinity,
) {
  const order = Object.keys(bills)
  const madeOn = (bill: Bill, index: number): number => begunOn(index) + bills[bill][1]
  const dateOf = (bill: Bill, index: number): string => daysFromToday(madeOn(bill, index))
  /** The index of the chain to which a bill belongs. */
  const indexOf = ({ id }: Row): number => Number(/\d+/.exec(String(id))) - 1
  return {
    has: (bill: Bill, index: number): boolean => order.indexOf(lastOf(index)) >= order.indexOf(bill),
    /** The state of a bill's approval. If the next bill exists, the approval is done. */
    progressOf: (bill: Bill) => (row: Row): WorkState | undefined => {
      const isFollowed = order.indexOf(lastOf(indexOf(row))) > order.indexOf(bill)
      return isFollowed || indexOf(row) > lastUndecided ? 'done' : undefined
    },
    madeOn,
    dateOf,
    numberOf: (bill: Bill, index: number): string => `${bills[bill][0]}-${dateOf(bill, index).replaceAll('-', '')}`,
    idOf: (bill: Bill, index: number): string => `${bills[bill][0]}${index + 1}`,
    indexOf,
  }
}
