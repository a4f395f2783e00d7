/*
 * Supplies English page titles; area files add further titles under the same route name, so the
 * sets must be merged, not replaced.
 */
import type zh from '../zh/route'
import type { EnglishOf } from '../keys'

/**
 * Mapview ends in a no-break space, which HTML does not collapse: the text is 14 characters long,
 * not 13, and does not equal 'Vessel Status'.
 */
export default {
  home: 'Home',
  pending: 'Pending',
  work: 'Task',
  fun: 'Function',
  user: 'Me',
  message: 'Notify',
  Mapview: 'Vessel Status\u00a0',
  performanceAppraisalInfo: 'performance appraisal details',
  JobResponsibilitiesInfo: 'Job responsibilities details',
  departmentalTasksInfo: 'Weekly task list details',
  departmentPlanInfo: 'Department weekly work schedule details',
  statisticalAnalysis: 'Statistical Analysis',
  quotesDetailMap: 'Quotation Detail',
  spareParts: 'Spare parts management',
  maintenance: 'Maintenance',
  shipRepairManagement: 'Ship repair management',
  shipInformationList: 'Ship Information',
  navigationalApply: 'NaviInfo Apply',
  informationTransfer: 'information transfer',
} satisfies EnglishOf<typeof zh>
