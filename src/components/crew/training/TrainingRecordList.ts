/*
 * Describes records of held trainings to `trainingRecord`, with its own queue filter in place of
 * the default one. `contents` turns a fetched record into blocks: the content, the two groups of
 * people who signed in, and the assessment. The people arrive in one list, `detail`, and
 * `attendees` picks one group from it by type.
 */
import type { Data } from '@/api/call'
import {
  crewTrainingRecordFindInfoById,
  crewTrainingRecordGetPage,
  trainingRecordObjectOptions,
  trainingRecordStatusOptions,
} from '@/api/crew'
import { t, type MessageKey } from '@/lang'
import { beside } from '@/shared/cells/lines'
import { numeric } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { isCode } from '@/utils/isCode'
import { line, signed, textBlock, type ContentBlock } from './contents'
import { createdBy, pleaseEnter, trainingRecord } from './trainingRecord'

/** The people who signed in. Type 1 are trainees, type 2 are others. */
function attendees(title: MessageKey, detail: Data[], type: string): ContentBlock {
  // Somebody with a type other than 1 or 2 appears in neither block. Types 1, 1 and 2 give two
  // trainees and one other person.
  const people = detail.filter((person) => isCode(person.type, type))
  // An empty group keeps its heading and says that it is empty, so a reader can tell that nobody
  // signed in.
  if (!people.length) return textBlock(t(title), t('common.empty'))
  return {
    title: t(title),
    entries: people.map(({ trainedName, sign }) => [
      line('common.name', trainedName),
      signed('crewManage.training.sign', sign),
    ]),
  }
}

/**
 * `detail` may be null as well as undefined, and a default in the destructuring would only catch
 * undefined, hence `??` at both calls. The assessment is one entry of three lines, the first
 * without a label, and it is there even if nothing has been filled in.
 */
const contents = ({ detail, ...record }: Data): ContentBlock[] => [
  textBlock(t('crewManage.training.trainingContent'), record.trainingContent),
  attendees('crewManage.training.traineeSignin', detail ?? [], '1'),
  attendees('crewManage.training.trainingPersonnelOther', detail ?? [], '2'),
  {
    title: t('crewManage.training.assessment'),
    entries: [
      [
        { text: record.assessmentSituation },
        line('crewManage.training.assessmentTime', record.assessmentSituationDate),
        signed('crewManage.training.sign', record.assessmentSituationSignature),
      ],
    ],
  },
]

/** How a training went, and who was there. */
export const { list: TrainingRecordList, detail: TrainingRecordDetail } = trainingRecord({
  title: 'route.trainingRecordList',
  detailTitle: 'route.trainingRecordDetail',
  fetchPage: crewTrainingRecordGetPage,
  fetchRecord: crewTrainingRecordFindInfoById,
  opens: 'TrainingRecordDetail',
  placeholder: pleaseEnter('crewManage.training.orderIssuer', 'crewManage.training.receiverName'),
  queueFilter: reportQueue('statusType', ['', '1']),
  query: { vesselId: '' },
  filters: [menu('trainingId', trainingRecordObjectOptions)],
  statuses: trainingRecordStatusOptions,
  card: { title: 'trainingTitle', lines: [['crewManage.training.implementationDept', 'trainingDept'], beside(...createdBy)] },
  basics: [
    ['crewManage.training.trainingTheme', 'trainingTitle'],
    ['crewManage.training.trainingObject', 'training'],
    ['crewManage.training.trainingtime', 'trainingDate'],
    ...createdBy,
    ['crewManage.training.implementationDept', 'trainingDept'],
    ['crewManage.training.courseHours', numeric('trainingHours')],
    ['crewManage.training.trainingPlace', 'trainingLocation'],
    ['crewManage.training.numberParticipants', numeric('trainingNum')],
  ],
  contents,
})
