import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { Cell } from '@/shared/cells/lines'
import type { Rows } from '@/shared/cells/rows'
import type { Value } from '@/shared/cells/values'
import type { Section } from '@/shared/records/sections'
import ChildPanels from './ChildPanels.vue'

/** Describes the panel of a row: its title and the figures in it. */
export interface FiguresPanel {
  /** A value, or a label with its value. */
  title: Value | Cell
  /** Shown on the right of the title. */
  aside?: string | Cell | ((row: Data, open: boolean) => unknown)
  /** Shown right after the title. Gets the row as the prop `record`. */
  more?: Component
  sections: readonly Section[]
}

/** A panel for each row of a list in the record. `open` is the number of panels that are open at first. */
export const childPanels = (rows: Rows, panel: FiguresPanel, open = Infinity): Section => ({
  component: ChildPanels,
  props: { rows, panel, open },
})
