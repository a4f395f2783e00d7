import type { Call } from '@/api/call'
import {
  statisticalAnalysisInfoQueryNoConformInfo,
  statisticalAnalysisInfoSelectNoConformInfo,
} from '@/api/inspection'
import { figuresTable } from '@/shared/figures/figuresTable'
import type { Query } from '@/shared/lists/filters'
import { kindCounts } from './kindCounts'

/** Servers differ in how they name the two dates. */
const underBothNames =
  (call: Call): Call =>
  (asked) => {
    const query = asked as Query
    return call({ ...query, reportStartDate: query.reportDateStart, reportEndDate: query.reportDateEnd })
  }

/** Which clauses of the safety management system the non-conformities concern. */
export const inconformityStatistics = figuresTable(
  kindCounts({
    title: 'insp.supply.inconformityStatistics',
    dates: ['reportDateStart', 'reportDateEnd', 'insp.supply.reportDate'],
    chart: [underBothNames(statisticalAnalysisInfoQueryNoConformInfo), 'noConformGraphics'],
    rows: underBothNames(statisticalAnalysisInfoSelectNoConformInfo),
    ship: 'bname',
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
