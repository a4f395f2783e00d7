import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { Cell, Line } from '@/shared/records/lines'
import type { Value } from '@/shared/records/values'

export interface CardButton {
  text: (record: Data) => string
  shown?: (record: Data) => boolean
  tap: (record: Data) => unknown
  danger?: boolean
}

/** What a list shows of each record. */
export interface Card {
  /** A value, or a label with its value. */
  title: Value | Cell
  lines: readonly Line[]
  /** The last line, under a rule; its label is "status" unless it brings its own. */
  status?: Value | Cell
  /** Stands between the labels and the values of the lines. */
  colon?: string
  /** A short text in the corner on a colour. */
  badge?: (record: Data) => { text: string; color: string } | undefined
  buttons?: readonly CardButton[]
  /** Stands under the lines: nested entries, icons, cells with a tap of their own. Gets the record. */
  more?: Component
}
