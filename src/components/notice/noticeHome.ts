import { menu } from '@/shared/menus/menu'

/** The keys are those of maintenance: that is what the firm's server gives to those who handle notices. */
export const noticeHome = menu({
  title: 'route.informationTransferNotice',
  cells: [
    ['route.notificationReception', 'noticeList', 'MaintainWorkOrderPlan-View', { icon: 'megaphone' }],
    ['route.regulatoryInformation', 'superviseNoticeList', 'MaintainWorkOrderReport-View', { icon: 'shield' }],
    ['route.informationTransferStatistics', 'Statistics', 'MaintainWorkOrderHistory-View', { icon: 'figures' }],
  ],
})
