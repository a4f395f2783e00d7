import { h, type Component } from 'vue'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Target } from '@/router/navigation'
import type { Card, CardOfRows } from '@/shared/cells/card'
import type { Cell, Cells } from '@/shared/cells/lines'
import type { Rows } from '@/shared/cells/rows'
import { statusText, type Value } from '@/shared/cells/values'
import FailurePage from '@/shared/frame/FailurePage.vue'
import CellGroup from './CellGroup.vue'
import ChildCards from './ChildCards.vue'
import DocumentItem from './DocumentItem.vue'
import FilesCell from './FilesCell.vue'
import LineGroupCards from './LineGroupCards.vue'
import LinkCell from './LinkCell.vue'
import NoticeLine from './NoticeLine.vue'
import PanelGroup from './PanelGroup.vue'
import RemarkCell from './RemarkCell.vue'
import SectionHeading from './SectionHeading.vue'
import StatusLine from './StatusLine.vue'
import TextBlock from './TextBlock.vue'
import TotalBar from './TotalBar.vue'
import ValueGrid from './ValueGrid.vue'

/** A part of a record's page. The component gets the prop `record` and the other `props`. */
export interface Section {
  component: Component
  props?: object
  /** Returns the nested part of the record that the component gets instead of the whole record. */
  of?: (record: Data) => Data
  /** Whether the section is shown; by default always. Gets the whole record. */
  shown?: (record: Data) => unknown
}

export interface RecordTab {
  title: MessageKey
  sections: readonly Section[]
  /** Whether the tab is shown; by default always. Gets an empty object while the record is loading. */
  shown?: (record: Data) => boolean
  /** Stays visible at the bottom of the tab. On a low screen, it scrolls with the page. */
  foot?: Section
}

export const statusLine = (value: Value = statusText, label: MessageKey = 'common.status'): Section => ({
  component: StatusLine,
  props: { cell: [label, value] },
})

export const cells = (list: Cells): Section => ({ component: CellGroup, props: { cells: list } })

/** A value that opens another screen, or "--" if there is none to open. */
export const linkCell = (label: MessageKey, value: Value, to: (record: Data) => Target | undefined): Section => ({
  component: LinkCell,
  props: { cell: [label, value], to },
})

/** A long text that folds to one line. */
export const remark = (value: Value = 'remarks', label: MessageKey = 'cg.sparePurchase.remark'): Section => ({
  component: RemarkCell,
  props: { cell: [label, value] },
})

/** The number of attachments; a tap opens them. `counted` is the field with the number, if the record has one. */
export const filesCell = (field = 'appendixIds', label: MessageKey = 'wb.common.file', counted?: string): Section => ({
  component: FilesCell,
  props: { field, label, counted },
})

/** A card for each row of a list in the record. */
export const childCards = (rows: Rows, card: CardOfRows): Section => ({
  component: ChildCards,
  props: { rows, card },
})

export interface LineGroups {
  /** The record's field with the list of groups. */
  groups: string
  heading: Card
  /** The group's field with the list of lines. */
  lines: string
  card: CardOfRows
}

/** The lines of a bill in groups: a card as heading, and a card for each line. */
export const lineGroups = (props: LineGroups): Section => ({ component: LineGroupCards, props })

/** The totals of a bill side by side, for the `foot` of a tab. */
export const totals = (list: Cells): Section => ({
  component: ValueGrid,
  props: { cells: list, class: 'totals' },
})

/** A single total, for the `foot` of a tab. */
export const totalBar = (label: MessageKey, total: Value): Section => ({
  component: TotalBar,
  props: { cell: [label, total] },
})

/** Sections that show a nested part of the record, such as its first row. */
export const within = (of: (record: Data) => Data, sections: readonly Section[]): Section[] =>
  sections.map((section) => ({ ...section, of }))

/** Sections that are shown only under a condition. */
export const when = (shown: (record: Data) => unknown, sections: readonly Section[]): Section[] =>
  sections.map((section) => ({ ...section, shown }))

export const noData: Section = { component: () => h(FailurePage, { type: '0' }) }

/** Values in columns, with their labels above. */
export const grid = (list: Cells, { heading = undefined as MessageKey | undefined, columns = 2 } = {}): Section => ({
  component: ValueGrid,
  props: { cells: list, heading, columns },
})

export const heading = (text: MessageKey): Section => ({ component: SectionHeading, props: { text } })

/** A long text in full. */
export const textBlock = (value: Value, heading?: MessageKey): Section => ({
  component: TextBlock,
  props: { value, heading },
})

export const noticeLine = (text: MessageKey): Section => ({ component: NoticeLine, props: { text } })

export interface Panel {
  title: MessageKey
  sections: readonly Section[]
}

/** Collapsible panels. `open` is the number of panels that are open at first. */
export const panels = (list: readonly Panel[], open = 1): Section => ({
  component: PanelGroup,
  props: { panels: list, open },
})

interface BasicsOptions {
  title?: MessageKey
  /** The status line above the cells; false for none. */
  status?: Value | false
  after?: Section[]
}

/** The first tab of nearly every record. */
export const basicsTab = (
  list: Cells,
  { title = 'wb.common.basicInfo', status = statusText, after = [remark(), filesCell()] }: BasicsOptions = {},
): RecordTab => ({ title, sections: [...(status ? [statusLine(status)] : []), cells(list), ...after] })

export interface DocumentFields {
  /** The field with the file's name. */
  name: string
  /**
   * The field with the picture's address. Without a picture, the document shows the icon of its type. By default, an
   * image shows itself.
   */
  picture?: string
  /** The field with the picture to show if the image can't be loaded. */
  fallbackPicture?: string
  /** The lines below the name; by default the creation date. */
  lines?: readonly Cell[]
  /** The field with the file's id, which a tap opens. */
  file: string
}

/** A tab with the record's document. */
export const documentTab = (title: MessageKey, fields: DocumentFields): RecordTab => ({
  title,
  sections: [{ component: DocumentItem, props: { fields } }],
})
