import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { Cell } from '@/shared/cells/lines'
import type { Rows } from '@/shared/cells/rows'
import type { Value } from '@/shared/cells/values'
import type { Section } from '@/shared/records/sections'
import ChildPanels from './ChildPanels.vue'

/** What stands in a panel for a row of figures: its name, and the figures themselves. */
export interface FiguresPanel {
  /** A value, or a label with its value. */
  title: Value | Cell
  /** Stands at the other end of the title. A function hears whether the panel is open. */
  aside?: string | Cell | ((row: Data, open: boolean) => unknown)
  /** Stands right behind the title. Gets the row as its record. */
  more?: Component
  sections: readonly Section[]
}

/** A panel for each row of a list that a record holds; so many of them are open at first. */
export const childPanels = (rows: Rows, panel: FiguresPanel, open = Infinity): Section => ({
  component: ChildPanels,
  props: { rows, panel, open },
})
