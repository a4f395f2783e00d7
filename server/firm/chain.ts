import type { Row } from '../kit'
import { day } from './fleet'

/**
 * Bills of which each rests on the one before it: in their order, with the letters of their numbers, and how many days
 * after the first one they are made. The latest chains have not come to their end.
 */
export function chain<Bill extends string>(
  bills: Record<Bill, readonly [letters: string, after: number]>,
  /** When the first bill of a chain was made, in days from today. */
  begunOn: (index: number) => number,
  /** The last bill that is there; it may still wait for a decision. */
  lastOf: (index: number) => Bill,
) {
  const order = Object.keys(bills)
  const madeOn = (bill: Bill, index: number): number => begunOn(index) + bills[bill][1]
  const dateOf = (bill: Bill, index: number): string => day(madeOn(bill, index))
  return {
    has: (bill: Bill, index: number): boolean => order.indexOf(lastOf(index)) >= order.indexOf(bill),
    /** Whether a bill has led to the next one: then it has been approved. */
    isFollowed: (bill: Bill, index: number): boolean => order.indexOf(lastOf(index)) > order.indexOf(bill),
    madeOn,
    dateOf,
    numberOf: (bill: Bill, index: number): string => `${bills[bill][0]}-${dateOf(bill, index).replaceAll('-', '')}`,
    idOf: (bill: Bill, index: number): string => `${bills[bill][0]}${index + 1}`,
    /** The chain to which a bill belongs. */
    indexOf: ({ id }: Row): number => Number(/\d+/.exec(String(id))) - 1,
  }
}
