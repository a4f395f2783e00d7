import { menu } from '@/shared/menus/menu'

export const navigationalHome = menu({
  title: 'route.navigational',
  cells: [
    { title: 'route.navigationalApply', opens: 'navigationalApplyList', key: 'NavigationApply-Review', icon: 'forms' },
    { title: 'route.navigationalSupply', opens: 'navigationalSupplyList', key: 'NavigationShipSupply-Review', icon: 'ship' },
  ],
})
