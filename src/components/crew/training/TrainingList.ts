/*
 * Defines the list of trainings and the detail screen that its cards open. The server sends an
 * application and its seafarers separately, and `withSeafarers` merges them into one record before
 * the tabs read it. Whether that record has `seafarers` decides the layout: without it, the basics
 * show the seafarer's fields and files, and with it, each seafarer gets a card. Both layouts share
 * the same cell constants.
 */
import { listOf, type Data } from '@/api/call'
import {
  crewTrainingInfoGetInfoById,
  crewTrainingInfoGetListByCondition,
  enabledDutyOptions,
  evaluationResultOptions,
  trainingTypeOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { fileLink } from '@/shared/cells/fileLink'
import { beside, type Cell } from '@/shared/cells/lines'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { childCards, filesCell, remark, when } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { crewBasicsTab } from '../crewRecord'
import { gradeBadge } from '../grades'

/**
 * Each side falls back on its own, so a training that hasn't ended still shows its first date, the
 * tilde and `emptyTxt`.
 */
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
    dateRange('trainingStartDate', 'trainingEndDate', 'crewManage.training.trainingDate'),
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
    status: ['crewManage.common.status', approvalState('status', localized)],
  },
  opens: 'TrainingDetail',
})

/** The application with the fields of its seafarer, or with a list if it has several seafarers. */
function withSeafarers({ applyInfo, applyDetailInfos }: Data): Data {
  const seafarers = listOf(applyDetailInfos)
  // The screen tests whether `seafarers` exists and doesn't count again, so the field must stay
  // unset for one seafarer. Two seafarers give the application's fields plus a list of two.
  if (seafarers.length > 1) return { ...applyInfo, seafarers }
  // An empty list falls back to `{}`, which leaves these six fields undefined instead of throwing.
  // Picking them by name keeps the seafarer's other fields from replacing those of the
  // application.
  const { seafarerName, intendedShipName, intendedDutyName, trainResult, appendixFileUrl, addressCount } = seafarers[0] ?? {}
  return { ...applyInfo, seafarerName, intendedShipName, intendedDutyName, trainResult, appendixFileUrl, addressCount }
}

/**
 * These four cells describe a seafarer, not the application. They are constants because the
 * basics, the filter below and the cards of several seafarers use the same ones.
 */
const name: Cell = ['crewManage.training.crewName', 'seafarerName']
const ship: Cell = ['crewManage.training.ship', 'intendedShipName']
const duty: Cell = ['crewManage.training.certDuty', 'intendedDutyName']
const result: Cell = ['crewManage.training.trainingResult', 'trainResult']

const cells: Cell[] = [
  name,
  ship,
  ['crewManage.training.makePeople', 'operateUserName'],
  ['crewManage.training.makeDate', 'operateDate'],
  duty,
  ['crewManage.training.trainingType', 'trainType'],
  ['crewManage.training.trainingPeople', 'trainPerson'],
  ['crewManage.training.trainingPlace', 'trainingPlace'],
  ['crewManage.training.trainingMode', 'trainStyle'],
  ['crewManage.training.trainingStartDate', 'trainingBeginDate'],
  ['crewManage.training.trainingEndDate', 'trainingOverDate'],
  result,
]
/**
 * `includes` compares references, so a copy of a cell with the same content would not be removed.
 * Of the 12 cells, 8 remain. A new cell about the seafarer must be excluded here too, or the
 * basics would show it without a value when there are several.
 */
const withoutSeafarer = cells.filter((cell) => ![name, ship, duty, result].includes(cell))

/**
 * The two conditions are opposites, so the files appear either in the basics or on the seafarers'
 * cards. A new field of a seafarer has to be added in `withSeafarers`, in `cells` and in the lines
 * of the cards.
 */
export const TrainingDetail = recordDetail({
  title: 'crewManage.training.trainingDetail',
  fetchRecord: crewTrainingInfoGetInfoById,
  transform: withSeafarers,
  ...readOnly,
  tabs: [
    crewBasicsTab(
      ({ seafarers }) => (seafarers ? withoutSeafarer : cells),
      [
        remark('remark', 'crewManage.training.trainingContent'),
        ...when(({ seafarers }) => !seafarers, [
          filesCell('appendixFileUrl', 'crewManage.training.file', 'addressCount'),
        ]),
        ...when(({ seafarers }) => seafarers, [
          childCards('seafarers', {
            title: name,
            lines: [ship, duty, result, fileLink('crewManage.training.file', 'appendixFileUrl', 'addressCount')],
          }),
        ]),
      ],
    ),
  ],
})
