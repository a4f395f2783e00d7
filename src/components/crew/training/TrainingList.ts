import type { Data } from '@/api/call'
import {
  crewTrainingInfoGetInfoById,
  crewTrainingInfoGetListByCondition,
  enabledDutyOptions,
  evaluationResultOptions,
  trainingTypeOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { beside } from '@/shared/cells/lines'
import { chips, clearableDates, menu, search } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, remark } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { crewBasics } from '../crewRecord'
import { gradeBadge } from '../grades'
import { trainingState } from './trainingState'

const period = ({ trainingBeginDate, trainingOverDate }: Data) =>
  `${trainingBeginDate || emptyTxt} ~ ${trainingOverDate || emptyTxt}`

/** Trainings for seafarers before they join a ship. */
export const TrainingList = recordList({
  title: 'crewManage.title.training',
  fetchPage: crewTrainingInfoGetListByCondition,
  query: { orderColunm: 'makeDate', order: '' },
  filters: [
    search('crewManage.common.placeHolder'),
    reportQueue('searchType', ['', '1']),
    menu('intendedShipIdArr', shipOptions),
    chips('intendedDutyId', 'crewManage.training.certDuty', enabledDutyOptions),
    chips('trainTypeId', 'crewManage.training.trainingType', trainingTypeOptions),
    chips('trainResultId', 'crewManage.training.trainingResult', evaluationResultOptions, { initial: {} }),
    clearableDates('trainingStartDate', 'trainingEndDate', 'crewManage.training.trainingDate'),
  ],
  card: {
    badge: ({ trainResult }) => gradeBadge(trainResult),
    title: 'seafarerNames',
    colon: '：',
    lines: [
      beside(['crewManage.training.certDuty', 'intendedDutyName'], ['crewManage.training.trainingType', 'trainType']),
      ['crewManage.training.trainingPlace', 'trainingPlace'],
      ['crewManage.training.trainingDate', period],
    ],
    status: ['crewManage.common.status', trainingState('status')],
  },
  opens: 'TrainingDetail',
})

/** The application, with the fields of its first seafarer. */
function withFirstSeafarer({ applyInfo, applyDetailInfos }: Data): Data {
  const { seafarerName, intendedShipName, intendedDutyName, trainResult, appendixFileUrl, addressCount } =
    applyDetailInfos?.[0] ?? {}
  return { ...applyInfo, seafarerName, intendedShipName, intendedDutyName, trainResult, appendixFileUrl, addressCount }
}

export const TrainingDetail = recordDetail({
  title: 'crewManage.training.trainingDetail',
  fetchRecord: crewTrainingInfoGetInfoById,
  transform: withFirstSeafarer,
  ...readOnly,
  tabs: [
    crewBasics(
      [
        ['crewManage.training.crewName', 'seafarerName'],
        ['crewManage.training.ship', 'intendedShipName'],
        ['crewManage.training.makePeople', 'operateUserName'],
        ['crewManage.training.makeDate', 'operateDate'],
        ['crewManage.training.certDuty', 'intendedDutyName'],
        ['crewManage.training.trainingType', 'trainType'],
        ['crewManage.training.trainingPeople', 'trainPerson'],
        ['crewManage.training.trainingPlace', 'trainingPlace'],
        ['crewManage.training.trainingMode', 'trainStyle'],
        ['crewManage.training.trainingStartDate', 'trainingBeginDate'],
        ['crewManage.training.trainingEndDate', 'trainingOverDate'],
        ['crewManage.training.trainingResult', 'trainResult'],
      ],
      [
        remark('remark', 'crewManage.training.trainingContent'),
        filesCell('appendixFileUrl', 'crewManage.training.file', 'addressCount'),
      ],
    ),
  ],
})
