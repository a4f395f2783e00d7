import { menuScreen, type MenuCell } from '@/shared/menus/menuScreen'

export const insideMenu = menuScreen({
  title: 'insp.title.insideInspection',
  cells: [
    { title: 'insp.supply.safetyInspectionNotice', opens: 'safetyInspectionNoticeList', key: 'SecurityCheckNotice-View' },
    { title: 'insp.title.own', opens: 'OwnList', key: 'SelfInspection-View' },
    { title: 'insp.supply.safetyInspectionReport', opens: 'safetyInspectionReportList', key: 'SecurityCheckReport-View' },
  ],
})

export const inspectionHome = menuScreen({
  title: 'funs.funAQJC',
  cells: [
    { title: 'insp.title.insideInspection', opens: 'insideMenu', key: insideMenu.keys, icon: 'ship' },
    { title: 'insp.title.outsideInspection', opens: 'outsideList', key: 'ExternalInspection-View', icon: 'shield' },
    { title: 'insp.supply.followUpReport', opens: 'followUpReportList', key: 'FollowUpReport-View', icon: 'forms' },
  ],
})

const defects: MenuCell[] = [
  { title: 'insp.title.equipmentDefectReport', opens: 'equipmentDefectReport', key: 'EquipmentDefectReport-View' },
  { title: 'insp.title.incompatibleReport', opens: 'IncompatibleReportList', key: 'NonConformityReport-View' },
  { title: 'insp.title.listQuestions', opens: 'listQuestions', key: 'ProblemChecklist-View' },
  { title: 'insp.title.defectReport', opens: 'defectReport', key: 'DefectReport-View' },
]

export const defectHome = menuScreen({
  title: 'funs.funQXCL',
  cells: [
    ...defects,
    { title: 'crewManage.title.crewStatistics', opens: 'defectSumStatisticsMenu', key: 'StatisticalAnalysis-View' },
  ],
})

/** The defect reports for users who plan the maintenance. No menu leads here, only the address. */
export const DefectMenu = menuScreen({
  title: 'insp.title.defectTreatment',
  cells: defects.map((cell) => ({ ...cell, key: 'MaintainWorkOrderPlan-View' })),
})

export const defectSumStatisticsMenu = menuScreen({
  title: 'route.statisticalAnalysis',
  cells: [
    { title: 'insp.supply.defectStatistics', opens: 'defectSumStatistics' },
    { title: 'insp.supply.inconformityStatistics', opens: 'inconformityStatistics' },
  ],
})
