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
    ['energy.FlagStateSupervisionInspection', 'cqgInspection'],
    ['energy.PortStateControlInspection', 'destinationInspection'],
    ['energy.inspectionCompetentAuthorities', 'supervisoryInspection'],
    ['energy.bigOilCompanyInspection', 'bigOilCompanyInspection'],
    ['energy.InspectionSuperiorUnit', 'supervisorInspection'],
    ['energy.navigationAdministrationAuthorities', 'managementAgencyInspection'],
    ['energy.otherThirdPartyInspections', 'otherThirdInspection'],
    ['energy.specialExamination', 'specialInspection'],
    ['energy.OtherTests', 'otherInspection'],
    ['energy.QuarterlyCheck', 'quarterlyInspection'],
    ['energy.CarapaceInspection', 'deckInspection'],
    // The server leaves out the last letter of two names.
    ['energy.CaptainCheck', 'captionInspectio'],
    ['energy.departmentInspection', 'engineeringDepartmentInspectio'],
    ['energy.RemoteVideoCheck', 'remoteVideoInspection'],
    ['energy.FlightCheck', 'flightInspection'],
  ],
})
