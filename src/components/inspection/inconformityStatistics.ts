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
    dates: ['reportDateStart', 'reportDateEnd', 'word.reportDate'],
    chart: [underBothNames(statisticalAnalysisInfoQueryNoConformInfo), 'noConformGraphics'],
    rows: underBothNames(statisticalAnalysisInfoSelectNoConformInfo),
    ship: 'bname',
    kinds: [
      ['insp.objectives', 'safetyManagementGoals'],
      ['insp.companyResponsibilities', 'companySResponsibilitiesAndRights'],
      ['insp.designatedPerson', 'designatedPersonnel'],
      ['insp.mastersResponsibility', 'captainSResponsibilitiesAndRights'],
      ['insp.resourcesAndPersonnel', 'resourcesAndPersonnel'],
      ['insp.shipboardOperations', 'operationPlanOnBoard'],
      ['insp.emergencyPreparedness', 'emergencyPreparedness'],
      ['insp.nonConformitiesAndAccidents', 'nonComplianceAccidentsAndDangers'],
      ['insp.maintenance', 'maintenanceOfShipsAndEquipment'],
      ['insp.documentation', 'file'],
      ['insp.reviewAndEvaluation', 'auditReviewAndEvaluation'],
      ['insp.certification', 'issuance'],
      ['word.other', 'other'],
    ],
  }),
)
