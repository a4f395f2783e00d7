import { menu } from '@/shared/menus/menu'

export const TrainingMenu = menu({
  title: 'crewManage.title.training',
  hidesDenied: true,
  cells: [
    ['route.systemRecordsList', 'SystemRecordsList', 'CrewSystemFamiliarityRecord-View'],
    ['route.beforeSailingList', 'BeforeSailingList', 'CrewBeforeSailingInstruction-View'],
    ['route.trainingNeedsList', 'TrainingNeedsList', 'CrewTrainingNeeds-View'],
    ['route.annualTrainingPlanList', 'AnnualTrainingPlanList', 'CrewAnnualTrainingProgram-View'],
    ['route.trainingProgrammeList', 'TrainingProgrammeList', 'CrewTrainingPlan-View'],
    ['route.trainingRecordList', 'TrainingRecordList', 'CrewTrainingRecord-View'],
  ],
})
