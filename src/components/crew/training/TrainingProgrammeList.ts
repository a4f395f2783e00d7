/*
 * Describes training plans to `trainingRecord` and exports the list and the detail screen that it
 * returns. The card uses the shared `createdBy` cells, but the basics write out the same two
 * fields, because the creation date passes through `dateOnly` there. A change to `createdBy`
 * therefore doesn't reach the basics.
 */
import { crewTrainingPlanFindInfoById, crewTrainingPlanGetPage, trainingPlanStatusOptions } from '@/api/crew'
import { t } from '@/lang'
import { dateOnly, numeric, raw } from '@/shared/cells/values'
import { textBlock } from './contents'
import { createdBy, pleaseEnter, trainingRecord } from './trainingRecord'

/** Plans of single trainings. */
export const { list: TrainingProgrammeList, detail: TrainingProgrammeDetail } = trainingRecord({
  title: 'route.trainingProgrammeList',
  detailTitle: 'route.trainingProgrammeDetail',
  fetchPage: crewTrainingPlanGetPage,
  fetchRecord: crewTrainingPlanFindInfoById,
  opens: 'TrainingProgrammeDetail',
  placeholder: pleaseEnter('crewManage.training.trainingObject', 'crewManage.training.makePeople'),
  statuses: trainingPlanStatusOptions,
  card: { title: raw('training'), lines: [['crewManage.training.trainingtime', 'trainingDate'], ...createdBy] },
  basics: [
    ['crewManage.training.trainingtime', 'trainingDate'],
    ['crewManage.training.plannedPopulation', numeric('planNum')],
    ['crewManage.training.trainingPlace', 'trainingLocation'],
    ['crewManage.training.makePeople', 'report'],
    ['crewManage.training.makeDate', dateOnly('reportDate')],
    ['crewManage.training.trainingObject', 'training'],
  ],
  namedBy: ['training', 'trainingDate'],
  // The server misspells this field.
  remark: 'remaks',
  // Three blocks in the order in which they are listed, each with one unlabelled text. A plan
  // without a purpose or an opinion still gets those headings, since `textBlock` accepts a missing
  // text.
  contents: ({ trainingContent, trainingPurpose, crewDepartmentViews }) => [
    textBlock(t('crewManage.training.trainingContent'), trainingContent),
    textBlock(t('crewManage.training.trainingPurpose'), trainingPurpose),
    textBlock(t('crewManage.assessInfo.crewDepartmentOpinions'), crewDepartmentViews),
  ],
})
