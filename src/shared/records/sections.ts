import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import AttachmentsCell from './AttachmentsCell.vue'
import CellGroup from './CellGroup.vue'
import ChildCards from './ChildCards.vue'
import DocumentItem from './DocumentItem.vue'
import type { Cell, Line } from './lines'
import RemarkCell from './RemarkCell.vue'
import StatusLine from './StatusLine.vue'
import type { Value } from './values'

/** A piece of a record's page: a component that gets the record, and what it needs beside it. */
export interface Section {
  component: Component
  props?: object
}

export interface RecordTab {
  title: MessageKey
  sections: readonly Section[]
  /** Without it the tab is always there. */
  shown?: (record: Data) => boolean
  /** Stands under the tab's page and doesn't scroll. */
  foot?: Component
}

export const statusLine = (value: Value = 'statusName', label: MessageKey = 'common.status'): Section => ({
  component: StatusLine,
  props: { cell: [label, value] },
})

export const cells = (list: readonly Cell[]): Section => ({ component: CellGroup, props: { cells: list } })

/** A long text that folds to one line. */
export const remark = (value: Value = 'remarks', label: MessageKey = 'cg.sparePurchase.remark'): Section => ({
  component: RemarkCell,
  props: { cell: [label, value] },
})

/** The number of attachments; a tap opens them, also when there are none. */
export const attachments = (field = 'appendixIds', label: MessageKey = 'wb.common.file'): Section => ({
  component: AttachmentsCell,
  props: { field, label },
})

/** A card for each row of a list that the record holds. */
export const childCards = (field: string, card: { title?: Value | Cell; lines: readonly Line[] }): Section => ({
  component: ChildCards,
  props: { field, card },
})

/** The tab with which nearly every record begins. */
export const basics = (
  list: readonly Cell[],
  { status = statusLine(), text = remark(), files = attachments() as Section | undefined } = {},
): RecordTab => ({
  title: 'wb.common.basicInfo',
  sections: [status, cells(list), text, ...(files ? [files] : [])],
})

export interface DocumentFields {
  /** The file's name. */
  name: string
  /** Its picture as the server sent it; without it, the picture follows from the name and the file. */
  picture?: string
  /** The attachment id that a tap opens. */
  file: string
}

/** The tab with the record's own document. */
export const documentTab = (title: MessageKey, fields: DocumentFields): RecordTab => ({
  title,
  sections: [{ component: DocumentItem, props: { fields } }],
})
