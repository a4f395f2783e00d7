/*
 * Builds the menu of training screens, in which each entry names the route it opens and the view
 * permission it depends on.
 */
import { menu } from '@/shared/menus/menu'

/**
 * A new entry needs `opens` and `key` as well as a title, because `hidesDenied` applies to the
 * menu as a whole.
 */
export const TrainingMenu = menu({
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
