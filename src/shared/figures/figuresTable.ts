import type { Component } from 'vue'
import type { Data } from '@/api/call'
import { describedScreen, type Described } from '@/shared/frame/describedScreen'
import type { ListDescription } from '@/shared/lists/recordList'
import FiguresTable from './FiguresTable.vue'
import type { FiguresPanel } from './panels'

interface TablePanel extends FiguresPanel {
  /** Which rows have the panel, such as the one with the totals; without it, all have. */
  shown?: (row: Data, rows: readonly Data[]) => boolean
}

/**
 * What is particular to a table of figures: a list whose rows open on the spot. Its `page` may answer page by page,
 * or with everything at once (`allAtOnce`).
 */
export interface FiguresDescription extends Omit<ListDescription, 'card' | 'ownCard' | 'opens'> {
  /** The panels for each row; mostly one. */
  panels: readonly TablePanel[]
  /**
   * So many panels are open at first. They stay as the user leaves them, whatever figures follow; with Infinity,
   * all are open again after each answer.
   */
  open?: number
  /** Stands before the panels and scrolls with them. Gets the list's state. */
  before?: Component
}

/** The screen of a table of figures. */
export const figuresTable = (described: Described<FiguresDescription>): Component => describedScreen(FiguresTable, described)
