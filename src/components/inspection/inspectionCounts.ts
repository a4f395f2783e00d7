import {
  statisticalAnalysisInfoQueryStatisticalAnalysisInfo,
  statisticalAnalysisInfoSelectStatisticalAnalysisInfo,
} from '@/api/inspection'
import { kindCounts } from './kindCounts'

/** Who inspected the ships, and what they inspected themselves. */
export const inspectionCounts = kindCounts({
  title: 'insp.supply.defectStatistics',
  dates: ['checkDateStart', 'checkDateEnd', 'insp.filter.checkDate'],
  chart: [statisticalAnalysisInfoQueryStatisticalAnalysisInfo, 'statisticalAnalysisGraphics'],
  rows: statisticalAnalysisInfoSelectStatisticalAnalysisInfo,
  ship: 'sname',
  kinds: [
    ['insp.flagStateControl', 'cqgInspection'],
    ['insp.portStateControl', 'destinationInspection'],
    ['insp.competentAuthorities', 'supervisoryInspection'],
    ['insp.oilMajors', 'bigOilCompanyInspection'],
    ['insp.parentCompany', 'supervisorInspection'],
    ['insp.maritimeAdministration', 'managementAgencyInspection'],
    ['insp.otherOutsideParties', 'otherThirdInspection'],
    ['insp.specialInspections', 'specialInspection'],
    ['insp.otherInspections', 'otherInspection'],
    ['insp.quarterlyInspections', 'quarterlyInspection'],
    ['insp.deckInspections', 'deckInspection'],
    // The server leaves out the last letter of two names.
    ['insp.captainsInspections', 'captionInspectio'],
    ['insp.engineInspections', 'engineeringDepartmentInspectio'],
    ['insp.remoteVideoInspections', 'remoteVideoInspection'],
    ['insp.unannouncedInspections', 'flightInspection'],
  ],
})
