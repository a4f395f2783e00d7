import type { Call } from '@/api/call'
import {
  statisticalAnalysisInfoQueryNoConformInfo,
  statisticalAnalysisInfoSelectNoConformInfo,
} from '@/api/inspection'
import { figuresTable } from '@/shared/figures/figuresTable'
import type { Query } from '@/shared/lists/filters'
import { kindCounts } from './kindCounts'

/** Sends the two dates under both of their names, because servers expect different names. */
const withBothDateNames =
  (call: Call): Call =>
  (fields) => {
    const query = fields as Query
    return call({ ...query, reportStartDate: query.reportDateStart, reportEndDate: query.reportDateEnd })
  }

/** Which clauses of the safety management system the non-conformities concern. */
export const inconformityStatistics = figuresTable(
  kindCounts({
    title: 'insp.supply.inconformityStatistics',
    dates: ['reportDateStart', 'reportDateEnd', 'insp.supply.reportDate'],
    chart: [withBothDateNames(statisticalAnalysisInfoQueryNoConformInfo), 'noConformGraphics'],
    rows: withBothDateNames(statisticalAnalysisInfoSelectNoConformInfo),
    shipNameField: 'bname',
    kinds: [
      ['energy.objectSafetyManagement', 'safetyManagementGoals'],
      ['energy.ResponsibilitiesCompany', 'companySResponsibilitiesAndRights'],
      ['energy.designatedOfficer', 'designatedPersonnel'],
      ['energy.ResponsibilitiesMaster', 'captainSResponsibilitiesAndRights'],
      ['energy.ResourcesPersonnel', 'resourcesAndPersonnel'],
      ['energy.ShipboardOperationPlan', 'operationPlanOnBoard'],
      ['energy.contingencyReserve', 'emergencyPreparedness'],
      ['energy.complianceAccidentsNearMisses', 'nonComplianceAccidentsAndDangers'],
      ['energy.MaintenanceVesselsEquipment', 'maintenanceOfShipsAndEquipment'],
      ['energy.file', 'file'],
      ['energy.ReviewReviewEvaluation', 'auditReviewAndEvaluation'],
      ['energy.certificate', 'issuance'],
      ['energy.rests', 'other'],
    ],
  }),
)
