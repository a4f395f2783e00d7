/*
 * Declares the crew menus as lists of cells, each with a title, the name of the screen it opens
 * and, where needed, the permission keys for it. menuScreen turns such a list into a component
 * with a route guard, and its result also offers the keys of its cells. CrewHome stands above
 * AssessMenu and TrainingMenu and opens them by name.
 */
import { menuScreen } from '@/shared/menus/menuScreen'

/**
 * Has to be declared before CrewHome, which reads AssessMenu.keys while the module loads; in the
 * reverse order that access would throw.
 */
export const AssessMenu = menuScreen({
  title: 'route.interviewManagement',
  cells: [
    { title: 'crewManage.assessInfo.crewResume', opens: 'crewResume', key: 'InterviewResume-Review' },
    { title: 'crewManage.assessInfo.crewInterview', opens: 'AssessList', key: 'InterviewManagement-Review' },
  ],
})

/**
 * With hidesDenied, a cell whose key the user lacks isn't drawn: a user with only
 * 'CrewTrainingNeeds-View' sees one of the six entries. If no permissions are stored, all six are
 * shown. A user whose stored permissions match none of the keys can't enter from Home.
 */
export const TrainingMenu = menuScreen({
  title: 'crewManage.title.training',
  hidesDenied: true,
  cells: [
    { title: 'route.systemRecordsList', opens: 'SystemRecordsList', key: 'CrewSystemFamiliarityRecord-View' },
    { title: 'route.beforeSailingList', opens: 'BeforeSailingList', key: 'CrewBeforeSailingInstruction-View' },
    { title: 'route.trainingNeedsList', opens: 'TrainingNeedsList', key: 'CrewTrainingNeeds-View' },
    { title: 'route.annualTrainingPlanList', opens: 'AnnualTrainingPlanList', key: 'CrewAnnualTrainingProgram-View' },
    { title: 'route.trainingProgrammeList', opens: 'TrainingProgrammeList', key: 'CrewTrainingPlan-View' },
    { title: 'route.trainingRecordList', opens: 'TrainingRecordList', key: 'CrewTrainingRecord-View' },
  ],
})

/**
 * The entry for the crew list names several keys because the record behind it has tabs with
 * permissions of their own. Nine of them, from 'BasicInfo-Review' to 'Attachment-Review' without
 * 'ChangeShifts-Review', each unlock one tab of CrewDetail. The interview entry takes its keys
 * from AssessMenu, so a key added to a cell there counts here without a second edit.
 */
export const CrewHome = menuScreen({
  title: 'funs.funCYGL',
  alsoFor: 'HumanStatisticsChart-Review',
  cells: [
    {
      title: 'crewManage.title.crewBase',
      opens: 'CrewList',
      key: [
        'Crew-Review',
        'BasicInfo-Review',
        'CertificateManagement-Review',
        'ServiceHistory-Review',
        'FamilyInfo-Review',
        'InterviewManagement-Review',
        'Dispatch-Review',
        'ChangeShifts-Review',
        'BankAccount-Review',
        'BlackList-Review',
        'Attachment-Review',
      ],
      icon: 'crew',
    },
    { title: 'crewManage.title.shipCrew', opens: 'ShipcrewList', key: 'CrewOnShip-Review', icon: 'ship' },
    { title: 'route.interviewManagement', opens: 'AssessMenu', key: AssessMenu.keys, icon: 'forms' },
    { title: 'crewManage.title.training', opens: 'TrainingMenu', icon: 'book' },
    { title: 'crewManage.title.certManage', opens: 'CrewCertList', key: 'CertificateManagement-Review', icon: 'certificate' },
  ],
})

/**
 * No cell has a key, so the guard lets everybody in from Home, whatever permissions are stored.
 */
export const ScheduleMenu = menuScreen({
  title: 'crewManage.title.allocationManage',
  cells: [
    { title: 'crewManage.allocate.plan', opens: 'ScheduleList' },
    { title: 'crewManage.changeShifts.records', opens: 'ChangeShifts' },
  ],
})

export const EvaluationHome = menuScreen({
  title: 'crewManage.title.evaluationManage',
  cells: [
    { title: 'crewManage.title.disembark', opens: 'DisembarkList' },
    { title: 'crewManage.title.quarterlyExamination', opens: 'ExaminationList' },
  ],
})

/**
 * Each cell has its own key. The third opens 'downShipReasonStatistics', which differs from the
 * wording of its title, so take the route name from opens.
 */
export const statisticalAnalysisMenu = menuScreen({
  title: 'route.statisticalAnalysis',
  cells: [
    { title: 'crew.statisticalAnalysis.manpowerStatistics', opens: 'manpowerStatistics', key: 'HumanStatistics-Review' },
    {
      title: 'crew.statisticalAnalysis.disembarkedCrewStatistics',
      opens: 'disembarkedCrewStatistics',
      key: 'DisembarkationStatistics-Review',
    },
    {
      title: 'crew.statisticalAnalysis.disembarkationReasonsStatistics',
      opens: 'downShipReasonStatistics',
      key: 'CrewTurnoverDetail-Review',
    },
    {
      title: 'crew.statisticalAnalysis.jobTransferStatistics',
      opens: 'jobTransferStatistics',
      key: 'CrewTurnoverDetailGroupDuty-Review',
    },
  ],
})
