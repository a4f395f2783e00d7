/*
 * Describes training needs to `trainingRecord`, which builds both screens from this one
 * description. It sets no queue, remark field or extra query, so the defaults there apply.
 */
import {
  crewTrainingNeedsFindInfoById,
  crewTrainingNeedsGetPage,
  trainingDeptOptions,
  trainingNeedsStatusOptions,
} from '@/api/crew'
import { joinWords, t } from '@/lang'
import { raw } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { textBlock } from './contents'
import { createdBy, pleaseEnter, trainingRecord } from './trainingRecord'

/** What a department wants its people to learn. */
export const { list: TrainingNeedsList, detail: TrainingNeedsDetail } = trainingRecord({
  title: 'route.trainingNeedsList',
  detailTitle: 'route.trainingNeedsDetail',
  fetchPage: crewTrainingNeedsGetPage,
  fetchRecord: crewTrainingNeedsFindInfoById,
  opens: 'TrainingNeedsDetail',
  placeholder: pleaseEnter('crewManage.training.makePeople'),
  filters: [menu('trainingDepartmentId', trainingDeptOptions)],
  statuses: trainingNeedsStatusOptions,
  card: {
    title: raw('trainingContent'),
    lines: [['crewManage.training.trainingDepartment', 'trainingDepartment'], ...createdBy],
  },
  basics: [
    ['crewManage.training.trainingDepartment', 'trainingDepartment'],
    ['crewManage.training.planningTrainingTime', 'trainingDate'],
    ...createdBy,
    ['crewManage.training.trainingObject', 'trainingObject'],
  ],
  // The texts are translated inside the function, so they follow the language at the time of the
  // call. `textBlock` doesn't check its text, so the heading of the opinion stays even if the
  // department has given none. That heading is joined from two translated words.
  contents: ({ trainingContent, departmentOpinion }) => [
    textBlock(t('crewManage.training.trainingContent'), trainingContent),
    textBlock(joinWords(t('crewManage.training.trainingDepartment'), t('crewManage.training.opinion')), departmentOpinion),
  ],
})
