import { defineComponent, h, type Component } from 'vue'
import type { NavigationGuard } from 'vue-router'
import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { IconName } from '@/shared/functions/icons'
import { toast } from '@/utils/dialogs'
import { isHaveRule } from '@/utils/permissions'
import MenuPage from './MenuPage.vue'

export interface MenuCell {
  title: MessageKey
  opens: RouteName
  /** The permission key that it takes; of several, one is enough. Without any, the cell is open to all. */
  key?: string | readonly string[]
  icon?: IconName
  /** A number behind the title. */
  count?: () => Promise<number | undefined>
}

export interface MenuDescription {
  title: MessageKey
  cells: readonly MenuCell[]
  /** Cells that the user may not open are left out as soon as that is known, where they otherwise stay and say so. */
  hidesDenied?: boolean
  /** Who comes here from the function menu besides those who can open a cell: the holders of a key, or 'all'. */
  alsoFor?: string
}

const fromFunctions: unknown[] = ['Home', 'Fun'] satisfies RouteName[]

/** A screen of cells that lead to other screens. A cell that leads to it takes its `keys`: those of its own cells. */
export function menuScreen(description: MenuDescription): Component & { keys: string[] } {
  const keys = description.cells.flatMap(({ key }) => key ?? [])
  const isForAll = !keys.length || description.alsoFor === 'all'
  const isOpen = () => isForAll || [...keys, description.alsoFor ?? ''].some(isHaveRule)
  const beforeRouteEnter: NavigationGuard = (_, { name }) => {
    if (!fromFunctions.includes(name) || isOpen()) return true
    toast(t('common.commonPermitNo'), 1000)
    return false
  }
  return Object.assign(defineComponent({ render: () => h(MenuPage, { description }) }), { beforeRouteEnter, keys })
}
