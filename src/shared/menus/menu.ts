import { defineComponent, h, type Component } from 'vue'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { IconName } from '@/shared/functions/icons'
import MenuPage from './MenuPage.vue'

/**
 * A cell with its title, the screen it opens, and the permission key that opens it (of several, one is
 * enough; without any, the cell is open to all).
 */
export type MenuCell = readonly [
  title: MessageKey,
  opens: RouteName,
  permission?: string | readonly string[],
  more?: {
    icon?: IconName
    /** A number behind the title. */
    count?: () => Promise<number | undefined>
  },
]

export interface MenuDescription {
  title: MessageKey
  cells: readonly MenuCell[]
  /** Cells that the user may not open are left out as soon as that is known, where they otherwise stay and say so. */
  hidesDenied?: boolean
}

/** A screen of cells that lead to other screens. */
export const menu = (description: MenuDescription): Component =>
  defineComponent({ render: () => h(MenuPage, { description }) })
