import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { Target } from '@/router/navigation'
import type { Cell, Line } from './lines'
import type { Value } from './values'

/** The screen that a tap opens, if any. */
export type TapResult = Target | void

export interface CardButton {
  text: (record: Data) => string
  shown?: (record: Data) => boolean
  tap: (record: Data) => TapResult | Promise<TapResult>
  danger?: boolean
}

/** An icon before the title. Screen readers read its meaning. */
export interface Mark {
  icon: string
  color: string
  meaning: string
}

/** What a list shows of each record. */
export interface Card {
  mark?: (record: Data) => Mark | readonly Mark[] | undefined
  /** A value, or a label with its value. */
  title: Value | Cell
  lines?: readonly Line[]
  /** The last line, below a divider. A value gets the label "Status". An empty text hides the line. */
  status?: Value | Cell
  /** Between labels and values; by default ": ". */
  colon?: string
  /** A short text on a coloured background in the top right corner. */
  badge?: (record: Data) => { text: string; color: string } | undefined
  buttons?: readonly CardButton[]
  /** A component below the lines, with the prop `record`. */
  more?: Component
}

/** The card of the rows in a record, or a function that returns it for the record. */
export type CardOfRows = Card | ((record: Data) => Card)

export const cardOfRows = (card: CardOfRows, record: Data): Card => ({
  colon: '：',
  ...(typeof card === 'function' ? card(record) : card),
})
