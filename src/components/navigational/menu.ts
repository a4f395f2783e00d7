/*
 * Builds the section's menu, with one cell for the applications and one for the supplies.
 */
import { menu } from '@/shared/menus/menu'

export const navigationalHome = menu({
  title: 'route.navigational',
  cells: [
    ['route.navigationalApply', 'navigationalApplyList', 'NavigationApply-Review', { icon: 'forms' }],
    ['route.navigationalSupply', 'navigationalSupplyList', 'NavigationShipSupply-Review', { icon: 'ship' }],
  ],
})
