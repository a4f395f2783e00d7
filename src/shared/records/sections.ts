import { h, type Component } from 'vue'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Target } from '@/router/navigation'
import type { Card, CardOfRows } from '@/shared/cells/card'
import type { Cell, Cells } from '@/shared/cells/lines'
import type { Rows } from '@/shared/cells/rows'
import type { Value } from '@/shared/cells/values'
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

/** A piece of a record's page: a component that gets the record, and what it needs beside it. */
export interface Section {
  component: Component
  props?: object
  /** Narrows what the piece shows to a part of the record. */
  of?: (record: Data) => Data
  /** Without it the piece is always there. It is asked with the whole record. */
  shown?: (record: Data) => unknown
}

export interface RecordTab {
  title: MessageKey
  sections: readonly Section[]
  /** Without it the tab is always there. It is asked with an empty record until the record arrives. */
  shown?: (record: Data) => boolean
  /** Stands under the tab's page and stays in sight; on a low screen it scrolls with the page. */
  foot?: Section
}

export const statusLine = (value: Value = 'statusName', label: MessageKey = 'common.status'): Section => ({
  component: StatusLine,
  props: { cell: [label, value] },
})

export const cells = (list: Cells): Section => ({ component: CellGroup, props: { cells: list } })

/** A cell whose value opens the screen behind it. Without a target it shows "--". */
export const linkCell = (label: MessageKey, value: Value, to: (record: Data) => Target | undefined): Section => ({
  component: LinkCell,
  props: { cell: [label, value], to },
})

/** A long text that folds to one line. */
export const remark = (value: Value = 'remarks', label: MessageKey = 'cg.sparePurchase.remark'): Section => ({
  component: RemarkCell,
  props: { cell: [label, value] },
})

/**
 * The number of attachments; a tap opens them, also when there are none. `counted` names the field that holds the
 * number, where the record brings it.
 */
export const filesCell = (field = 'appendixIds', label: MessageKey = 'wb.common.file', counted?: string): Section => ({
  component: FilesCell,
  props: { field, label, counted },
})

/** A card for each row of a list that the record holds. */
export const childCards = (rows: Rows, card: CardOfRows): Section => ({
  component: ChildCards,
  props: { rows, card },
})

export interface LineGroups {
  /** The list that holds the groups, what each of them is about, and the sum of its lines. */
  groups: string
  heading: Card
  /** The list in each group that holds its lines. */
  lines: string
  card: CardOfRows
}

/** The lines of a bill, a card for each, under the heading to which they belong. */
export const lineGroups = (props: LineGroups): Section => ({ component: LineGroupCards, props })

/** The amounts of a bill in a row at the foot of its tab. */
export const totals = (list: Cells): Section => ({
  component: ValueGrid,
  props: { cells: list, class: 'totals' },
})

/** A single total at the foot of its tab, in a line of its own. */
export const totalBar = (label: MessageKey, total: Value): Section => ({
  component: TotalBar,
  props: { cell: [label, total] },
})

/** Pieces that show a part of the record, such as the first of its rows. */
export const within = (of: (record: Data) => Data, sections: readonly Section[]): Section[] =>
  sections.map((section) => ({ ...section, of }))

/** Pieces that are left out of a record that has nothing for them. */
export const when = (shown: (record: Data) => unknown, sections: readonly Section[]): Section[] =>
  sections.map((section) => ({ ...section, shown }))

/** Says that there is nothing to show. */
export const noData: Section = { component: () => h(FailurePage, { type: '0' }) }

/** Values side by side with their labels above them. */
export const grid = (list: Cells, { heading = undefined as MessageKey | undefined, columns = 2 } = {}): Section => ({
  component: ValueGrid,
  props: { cells: list, heading, columns },
})

/** Stands over the pieces behind it. */
export const heading = (text: MessageKey): Section => ({ component: SectionHeading, props: { text } })

/** A long text in full, under its heading unless the tab says what it is. */
export const textBlock = (value: Value, heading?: MessageKey): Section => ({
  component: TextBlock,
  props: { value, heading },
})

/** A line that the reader must not miss. */
export const noticeLine = (text: MessageKey): Section => ({ component: NoticeLine, props: { text } })

export interface Panel {
  title: MessageKey
  sections: readonly Section[]
}

/** Panels that open and close one by one; so many of them are open at first. */
export const panels = (list: readonly Panel[], open = 1): Section => ({
  component: PanelGroup,
  props: { panels: list, open },
})

interface AroundBasics {
  title?: MessageKey
  /** What stands in the line above them; some records have none. */
  status?: Value | false
  after?: Section[]
}

/** The tab with which nearly every record begins. */
export const basics = (
  list: Cells,
  { title = 'wb.common.basicInfo', status = 'statusName', after = [remark(), filesCell()] }: AroundBasics = {},
): RecordTab => ({ title, sections: [...(status ? [statusLine(status)] : []), cells(list), ...after] })

export interface DocumentFields {
  /** The file's name. */
  name: string
  /** Its picture as the server sent it; without it, the picture follows from the name and the file. */
  picture?: string
  /** What the server sent for a picture, in case the file of an image can't be found. */
  sparePicture?: string
  /** What stands under its name; by default when it was made. */
  lines?: readonly Cell[]
  /** The attachment id that a tap opens. */
  file: string
}

/** The tab with the record's own document. */
export const documentTab = (title: MessageKey, fields: DocumentFields): RecordTab => ({
  title,
  sections: [{ component: DocumentItem, props: { fields } }],
})
