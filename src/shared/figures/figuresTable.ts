import type { Component } from 'vue'
import type { Data } from '@/api/call'
import { describedScreen, type Described } from '@/shared/frame/describedScreen'
import type { ListDescription } from '@/shared/lists/recordList'
import type { PagedList } from '@/shared/lists/usePagedList'
import FiguresTable from './FiguresTable.vue'
import type { FiguresPanel } from './panels'

interface TablePanel extends FiguresPanel {
  /** Limits the panel to some rows, such as the row of totals. */
  shown?: (row: Data, list: PagedList) => boolean
}

/** Describes a table of figures: a list whose rows are collapsible panels. */
export interface FiguresDescription extends Omit<ListDescription, 'card' | 'cardComponent' | 'opens'> {
  /** The panels of each row; usually one. */
  panels: readonly TablePanel[]
  /** The number of panels that are open at first. Only with Infinity, a reload opens closed panels again. */
  open?: number
  /** Shown above the panels. Gets the list's state as the prop `list`. */
  before?: Component
}

export const figuresTable = (described: Described<FiguresDescription>): Component => describedScreen(FiguresTable, described)
