/*
 * Builds the list of annual training plans and the page for one plan from a single description,
 * which trainingRecord turns into both components. The list draws its cards from fetchPage, the
 * page shows the basics and then the contents of the record.
 */
import {
  annualTrainingObjectOptions,
  annualTrainingStatusOptions,
  crewAnnualTrainingProgramFindInfoById,
  crewAnnualTrainingProgramGetPage,
} from '@/api/crew'
import { beside } from '@/shared/cells/lines'
import { menu } from '@/shared/lists/filters'
import { programmeOfYear } from './programmeOfYear'
import { createdBy, pleaseEnter, trainingRecord } from './trainingRecord'

/**
 * createdBy is spread into both places, so a change to it alters the card and the basics together.
 */
export const { list: AnnualTrainingPlanList, detail: AnnualTrainingPlanDetail } = trainingRecord({
  title: 'route.annualTrainingPlanList',
  detailTitle: 'route.annualTrainingPlanDetail',
  fetchPage: crewAnnualTrainingProgramGetPage,
  fetchRecord: crewAnnualTrainingProgramFindInfoById,
  opens: 'AnnualTrainingPlanDetail',
  placeholder: pleaseEnter('crewManage.training.orderIssuer', 'crewManage.training.receiverName'),
  query: { vesselId: '' },
  filters: [menu('trainingId', annualTrainingObjectOptions)],
  statuses: annualTrainingStatusOptions,
  card: { title: 'title', lines: [['crewManage.training.trainingObject', 'training'], beside(...createdBy)] },
  basics: [
    ['crewManage.training.title', 'title'],
    ['crewManage.training.year', 'crewYear'],
    ['crewManage.training.trainingObject', 'training'],
    ...createdBy,
  ],
  // Without a detail, programmeOfYear gets an empty list instead of null or undefined.
  contents: ({ detail }) => programmeOfYear(detail ?? []),
})
