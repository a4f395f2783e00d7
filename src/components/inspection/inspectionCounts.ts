import {
  statisticalAnalysisInfoQueryStatisticalAnalysisInfo,
  statisticalAnalysisInfoSelectStatisticalAnalysisInfo,
} from '@/api/inspection'
import { kindCounts } from './kindCounts'

/** The numbers of inspections by authorities, by others from outside, and by the ships themselves. */
export const inspectionCounts = kindCounts({
  title: 'insp.supply.defectStatistics',
  dates: ['checkDateStart', 'checkDateEnd', 'insp.filter.checkDate'],
  chart: [statisticalAnalysisInfoQueryStatisticalAnalysisInfo, 'statisticalAnalysisGraphics'],
  rows: statisticalAnalysisInfoSelectStatisticalAnalysisInfo,
  shipNameField: 'sname',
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
    // The last letter is missing in the server's names of these two fields.
    ['energy.CaptainCheck', 'captionInspectio'],
    ['energy.departmentInspection', 'engineeringDepartmentInspectio'],
    ['energy.RemoteVideoCheck', 'remoteVideoInspection'],
    ['energy.FlightCheck', 'flightInspection'],
  ],
})
