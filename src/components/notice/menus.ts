import { menuScreen } from '@/shared/menus/menuScreen'

/** The permission keys are those of maintenance, because the server grants these to users who handle notices. */
export const noticeHome = menuScreen({
  title: 'route.informationTransferNotice',
  alsoFor: 'all',
  cells: [
    { title: 'route.notificationReception', opens: 'noticeList', key: 'MaintainWorkOrderPlan-View', icon: 'megaphone' },
    { title: 'route.regulatoryInformation', opens: 'superviseNoticeList', key: 'MaintainWorkOrderReport-View', icon: 'shield' },
    {
      title: 'route.informationTransferStatistics',
      opens: 'Statistics',
      key: 'MaintainWorkOrderHistory-View',
      icon: 'figures',
    },
  ],
})
