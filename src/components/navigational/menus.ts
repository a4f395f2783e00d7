/*
 * Defines the section's home screen with two cells, each naming the list it opens, its key and its
 * icon.
 */
import { menuScreen } from '@/shared/menus/menuScreen'

export const navigationalHome = menuScreen({
  title: 'route.navigational',
  cells: [
    { title: 'route.navigationalApply', opens: 'navigationalApplyList', key: 'NavigationApply-Review', icon: 'forms' },
    { title: 'route.navigationalSupply', opens: 'navigationalSupplyList', key: 'NavigationShipSupply-Review', icon: 'ship' },
  ],
})
