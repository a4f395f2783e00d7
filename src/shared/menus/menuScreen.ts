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
  /** The required permission key; of several keys, one is enough. Without a key, everybody may open the cell. */
  key?: string | readonly string[]
  icon?: IconName
  /** Loads the number behind the title, if the user may open the cell. */
  count?: () => Promise<number | undefined>
}

export interface MenuDescription {
  title: MessageKey
  cells: readonly MenuCell[]
  /** Hides the cells that the user may not open. By default, a tap on them shows a message. */
  hidesDenied?: boolean
  /** Besides the cells' keys, this key opens the menu from the function menu. 'all' opens it for everybody. */
  alsoFor?: string
}

/** The screens with the function menu. */
const screensWithFunctions: unknown[] = ['Home', 'Fun'] satisfies RouteName[]

/** A menu screen. `keys` are the permission keys of its cells, for a cell of another menu that leads here. */
export function menuScreen(description: MenuDescription): Component & { keys: string[] } {
  const keys = description.cells.flatMap(({ key }) => key ?? [])
  const isForAll = !keys.length || description.alsoFor === 'all'
  const isAllowed = () => isForAll || [...keys, description.alsoFor ?? ''].some(isHaveRule)
  // Only for taps in the function menu: the cells of other menus check `keys` before they open this one.
  const beforeRouteEnter: NavigationGuard = (_, { name }) => {
    if (!screensWithFunctions.includes(name) || isAllowed()) return true
    toast(t('common.commonPermitNo'), 1000)
    return false
  }
  return Object.assign(defineComponent({ render: () => h(MenuPage, { description }) }), { beforeRouteEnter, keys })
}
