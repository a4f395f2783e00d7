import type { Row, WorkState } from '../kit'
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
  /** The bills of the chains after this one have all been approved long ago. */
  lastUndecided = Infinity,
) {
  const order = Object.keys(bills)
  const madeOn = (bill: Bill, index: number): number => begunOn(index) + bills[bill][1]
  const dateOf = (bill: Bill, index: number): string => day(madeOn(bill, index))
  /** The chain to which a bill belongs. */
  const indexOf = ({ id }: Row): number => Number(/\d+/.exec(String(id))) - 1
  return {
    has: (bill: Bill, index: number): boolean => order.indexOf(lastOf(index)) >= order.indexOf(bill),
    /** How far the approval of a bill has come: it is over when the bill has led to the next one. */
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
