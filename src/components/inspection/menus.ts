import { menu, type MenuCell } from '@/shared/menus/menu'

const inside = ['SecurityCheckNotice-View', 'SelfInspection-View', 'SecurityCheckReport-View']

export const inspectionHome = menu({
  title: 'funs.funAQJC',
  cells: [
    ['insp.title.insideInspection', 'insideMenu', inside, { icon: 'ship' }],
    ['insp.title.outsideInspection', 'outsideList', 'ExternalInspection-View', { icon: 'shield' }],
    ['insp.supply.followUpReport', 'followUpReportList', 'FollowUpReport-View', { icon: 'forms' }],
  ],
})

export const insideMenu = menu({
  title: 'insp.title.insideInspection',
  cells: [
    ['insp.supply.safetyInspectionNotice', 'safetyInspectionNoticeList', 'SecurityCheckNotice-View'],
    ['insp.title.own', 'OwnList', 'SelfInspection-View'],
    ['insp.supply.safetyInspectionReport', 'safetyInspectionReportList', 'SecurityCheckReport-View'],
  ],
})

const icon = { icon: 'warning' } as const
const defects: MenuCell[] = [
  ['insp.title.equipmentDefectReport', 'equipmentDefectReport', 'EquipmentDefectReport-View', icon],
  ['insp.title.incompatibleReport', 'IncompatibleReportList', 'NonConformityReport-View', icon],
  ['insp.title.listQuestions', 'listQuestions', 'ProblemChecklist-View', icon],
  ['insp.title.defectReport', 'defectReport', 'DefectReport-View', icon],
]

export const defectHome = menu({
  title: 'funs.funQXCL',
  cells: [
    ...defects,
    ['crewManage.title.crewStatistics', 'defectSumStatisticsMenu', 'StatisticalAnalysis-View', { icon: 'figures' }],
  ],
})

/** For those who plan the maintenance; nothing leads here but the address. */
export const DefectMenu = menu({
  title: 'insp.title.defectTreatment',
  cells: defects.map(([title, opens]) => [title, opens, 'MaintainWorkOrderPlan-View']),
})

export const defectSumStatisticsMenu = menu({
  title: 'route.statisticalAnalysis',
  cells: [
    ['insp.supply.defectStatistics', 'defectSumStatistics'],
    ['insp.supply.inconformityStatistics', 'inconformityStatistics'],
  ],
})
