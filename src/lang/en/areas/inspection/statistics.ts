/*
 * Names the categories and headings used in statistics on defects and non-conformities. The
 * insp.supply group holds the headings, including shares and comparison, while the energy group
 * holds the category names. Despite its name, that group carries no fuel wording here.
 */
import type zh from '../../../zh/areas/inspection/statistics'
import type { EnglishOf } from '../../../keys'

/**
 * The energy entries fall into two runs. Those from FlagStateSupervisionInspection to FlightCheck
 * name kinds of inspection; those from objectSafetyManagement to certificate name safety
 * management topics in the manner of the ISM Code, with rests as the remainder. Two texts are
 * narrower than their keys suggest: departmentInspection is "Engine inspections" and
 * CarapaceInspection is "Deck inspections".
 */
export default {
  crewManage: {
    title: {
      crewStatistics: 'Statistics',
    },
  },
  insp: {
    supply: {
      defectStatistics: 'Defect statistics',
      inconformityStatistics: 'Non-conformity statistics',
      proportionStatistics: 'Shares',
      comparativeStatistics: 'Comparison',
    },
  },
  energy: {
    FlagStateSupervisionInspection: 'Flag state control',
    PortStateControlInspection: 'Port state control',
    inspectionCompetentAuthorities: 'Competent authorities',
    bigOilCompanyInspection: 'Oil majors',
    InspectionSuperiorUnit: 'Parent company',
    navigationAdministrationAuthorities: 'Maritime administration',
    otherThirdPartyInspections: 'Other outside parties',
    specialExamination: 'Special inspections',
    OtherTests: 'Other inspections',
    QuarterlyCheck: 'Quarterly inspections',
    CarapaceInspection: 'Deck inspections',
    CaptainCheck: "Captain's inspections",
    departmentInspection: 'Engine inspections',
    RemoteVideoCheck: 'Remote video inspections',
    FlightCheck: 'Unannounced inspections',
    objectSafetyManagement: 'Objectives',
    ResponsibilitiesCompany: 'Company responsibilities and authority',
    designatedOfficer: 'Designated person',
    ResponsibilitiesMaster: "Master's responsibility and authority",
    ResourcesPersonnel: 'Resources and personnel',
    ShipboardOperationPlan: 'Shipboard operations',
    contingencyReserve: 'Emergency preparedness',
    complianceAccidentsNearMisses: 'Non-conformities, accidents and hazards',
    MaintenanceVesselsEquipment: 'Maintenance of ship and equipment',
    file: 'Documentation',
    ReviewReviewEvaluation: 'Verification, review and evaluation',
    certificate: 'Certification',
    rests: 'Other',
  },
} satisfies EnglishOf<typeof zh>
