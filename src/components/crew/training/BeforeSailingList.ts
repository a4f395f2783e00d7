import type { Data } from '@/api/call'
import {
  crewBeforeSailingInstructionFindInfoById,
  crewBeforeSailingInstructionGetPage,
  sailingInstructionStatusOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { t } from '@/lang'
import { beside, type Cell } from '@/shared/cells/lines'
import { menu } from '@/shared/lists/filters'
import { isCode } from '@/utils/isCode'
import { emptyTxt } from '@/utils/numbers'
import { line, signed, type ContentBlock } from './contents'
import { createdBy, pleaseEnter, trainingRecord } from './trainingRecord'

/** The instructions for everybody before the ship sails, which are Chinese in both languages. */
const subjects: [number: string, content: string, trainer: string][] = [
  ['One', '常规工作交接', '部门长/船长'],
  ['Two', '应急反应时的任务', '部门长'],
  ['Three', '应急通讯器材位置、应急信号', '部门长'],
  ['Four', '救生衣、筏、艇的位置及其使用', '三副（或二副）'],
  ['Five', '消防设备和器材的位置及其使用', '三副（或二副）'],
  ['Six', '溢油设备的位置及其使用', '大副'],
  ['Seven', '本岗位工作场所', '交班者'],
  ['Eight', '本岗位相关的关键性操作', '交班者'],
  ['Nine', '本岗位相关的关键性设备的维护以及注意事项', '交班者'],
  ['Ten', '相关的安全管理体系文件熟悉以及主要外来文件', '当事人'],
]

/** An instruction without a result hasn't been given yet. */
const gradeOf = (result: unknown) =>
  (result ?? '') === '' ? emptyTxt : t(isCode(result, '0') ? 'common.qualified' : 'common.unqualified')

const contents = ({ detail }: Data): ContentBlock[] =>
  subjects.map(([number, content, trainer]) => ({
    title: `${t('crewManage.training.content')}：${content}`,
    entries: [
      [
        line('crewManage.training.trainingPeople', trainer),
        line('crewManage.training.grades', gradeOf(detail?.[`implementation${number}`])),
        signed('crewManage.training.trainerSignature', detail?.[`rowName${number}`]),
      ],
    ],
  }))

const issued: Cell = ['crewManage.training.releaseDate', 'orderIssuerDate']
const receiver: Cell = ['crewManage.training.receiverName', 'conceitName']
const receipt: readonly [Cell, Cell] = [
  ['crewManage.training.receiverDuty', 'conceitJob'],
  ['crewManage.training.receiveData', 'conceitDate'],
]

export const { list: BeforeSailingList, detail: BeforeSailingDetail } = trainingRecord({
  title: 'route.beforeSailingList',
  detailTitle: 'route.beforeSailingDetail',
  fetchPage: crewBeforeSailingInstructionGetPage,
  fetchRecord: crewBeforeSailingInstructionFindInfoById,
  opens: 'BeforeSailingDetail',
  placeholder: pleaseEnter('crewManage.training.orderIssuer', 'crewManage.training.receiverName'),
  filters: [menu('vesselId', shipOptions)],
  statuses: sailingInstructionStatusOptions,
  card: {
    title: ['crewManage.training.orderIssuer', 'orderIssuer'],
    lines: [beside(issued, receiver), beside(...receipt), beside(...createdBy)],
  },
  basics: [['crewManage.training.orderIssuer', 'orderIssuer'], issued, ...createdBy, receiver, ...receipt],
  contents,
})
