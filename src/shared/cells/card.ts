import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { Target } from '@/router/navigation'
import type { Cell, Line } from './lines'
import type { Value } from './values'

/** Where a tap leads. */
export type TapResult = Target | void

export interface CardButton {
  text: (record: Data) => string
  shown?: (record: Data) => boolean
  tap: (record: Data) => TapResult | Promise<TapResult>
  danger?: boolean
}

/** A sign before the title, with its meaning for those who can't see it. */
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
  /** The last line, under a rule; its label is "status" unless it brings its own. An empty text leaves it out. */
  status?: Value | Cell
  /** Stands between the labels and the values of the lines. */
  colon?: string
  /** A short text in the corner on a colour. */
  badge?: (record: Data) => { text: string; color: string } | undefined
  buttons?: readonly CardButton[]
  /** Stands under the lines: nested entries, icons, cells with a tap of their own. Gets the record. */
  more?: Component
}

/** The card of the rows that a record holds, or what tells it for the record. */
export type CardOfRows = Card | ((record: Data) => Card)

export const cardOfRows = (card: CardOfRows, record: Data): Card => ({
  colon: '：',
  ...(typeof card === 'function' ? card(record) : card),
})
