/*
 * Builds the list of people trained in the safety management system, and the page for one record,
 * from one description given to trainingRecord. The subjects are fixed in the code; from the
 * server's detail come only the signatures, which contents looks up by the field name in signedIn.
 * On the card, latestScore picks the repeated test's score unless it is missing or counts as 0:
 * with 76 and then '88' it gives '88', with 76 and '0' it gives 76.
 */
import type { Data } from '@/api/call'
import {
  crewRoleOptions,
  crewSystemFamiliarityRecordFindInfoById,
  crewSystemFamiliarityRecordGetPage,
  familiarityStatusOptions,
} from '@/api/crew'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { chips, menu } from '@/shared/lists/filters'
import { line, signed, type ContentBlock } from './contents'
import { createdBy, trainingRecord } from './trainingRecord'

/**
 * One row of the training programme. The texts are printed as they are, without going through t.
 */
interface Subject {
  /**
   * What is taught; the page prints it after the trainer and the standard.
   */
  content: string
  /**
   * Who gives the training, as a role and not as a person's name. The name belongs to the
   * signature.
   */
  trainer: string
  /**
   * How well the subject must be known, from '了解' up to '完全熟悉'.
   */
  standard: string
  /** The field with the trainer's signature. */
  signedIn: string
}

/** What the safety management system requires everybody to know. Chinese in both languages. */
const subjects: [whose: string, subjects: Subject[]][] = [
  [
    '安全管理体系内所有人员',
    [
      {
        content:
          '公司文化、组织机构设置、人员环境、有关行政规章制度，本岗位在安全管理体系中的责任、权力以及相互关系等',
        trainer: '船员部/船长',
        standard: '了解',
        signedIn: 'rowOneName',
      },
      {
        content:
          '安全管理体系文件分类、结构以及主要相关外来文件配置，安全管理体系记录保存，安全管理体系相关信息的处理、文件的控制，不符合报告及处理等',
        trainer: '体系办/船上部门长',
        standard: '理解',
        signedIn: 'rowTwoName',
      },
      {
        content:
          '业务涉及的安全管理体系文件及强制性文件的主要内容，有关专业操作规范，业务有关的其他规定及要求等',
        trainer: '业务部门/船上部门长',
        standard: '熟悉',
        signedIn: 'rowThreeName',
      },
    ],
  ],
  [
    '船上人员',
    [
      {
        content: '工作环境、技术环境、本岗位以及相关岗位职能、注意事项，开航前指令的要求等',
        trainer: '业务部门/船上部门长',
        standard: '熟悉',
        signedIn: 'rowFourName',
      },
    ],
  ],
  [
    '船长',
    [
      {
        content:
          'ISM/NSM规则要求、全套安全管理体系文件以及纳入安全管理体系外来文件的配置、安全管理体系信息处理，不符合报告及反馈，内审和有效性评价安全管理体系熟悉及记录要求等',
        trainer: '体系办',
        standard: '完全熟悉',
        signedIn: 'rowFiveName',
      },
      {
        content:
          '业务相关文件以及强制性规定的主要内容，船舶和航线概况、船员配备及船员技能、管理模式、业务流程、应急环境等',
        trainer: '业务部门',
        standard: '完全熟悉',
        signedIn: 'rowSixName',
      },
    ],
  ],
]

/**
 * Makes one block for each group of people and, inside it, one entry of four lines for each
 * subject. The block for '船长' has two entries, signed in rowFiveName and rowSixName. While detail
 * is missing, the optional access passes undefined to signed, so the subjects are still listed. A
 * signedIn that doesn't match a field of detail ends the same way, without an error.
 */
const contents = ({ detail }: Data): ContentBlock[] =>
  subjects.map(([title, list]) => ({
    title,
    entries: list.map(({ content, trainer, standard, signedIn }) => [
      line('crewManage.training.trainingPeople', trainer),
      line('crewManage.training.familiarStandard', standard),
      line('crewManage.training.familiarContent', content),
      signed('crewManage.training.trainerSignature', detail?.[signedIn]),
    ]),
  }))

/** Chinese in both languages. */
const trainees = () => [
  { text: '培训对象', value: '' },
  { text: '岸基', value: 'B' },
  { text: '船端', value: 'V' },
]

/** If the test wasn't repeated, the last score is 0 or "0". */
const latestScore = ({ testScore, testScoreLast }: Data): unknown =>
  Number(testScoreLast ?? 0) === 0 ? (testScore ?? '') : testScoreLast

/** Who has been trained in the safety management system. */
export const { list: SystemRecordsList, detail: SystemRecordsDetail } = trainingRecord({
  title: 'route.systemRecordsList',
  detailTitle: 'route.systemRecordsDetail',
  fetchPage: crewSystemFamiliarityRecordGetPage,
  fetchRecord: crewSystemFamiliarityRecordFindInfoById,
  opens: 'SystemRecordsDetail',
  placeholder: 'crewManage.library.placeHolder',
  filters: [menu('trainingId', trainees), chips('jobId', 'common.duty', crewRoleOptions)],
  statuses: familiarityStatusOptions,
  card: {
    title: raw('name'),
    lines: [
      beside(
        ['common.duty', 'job'],
        ['crewManage.training.score', latestScore],
      ),
      beside(...createdBy),
    ],
  },
  basics: [['common.name', 'name'], ['common.duty', 'job'], ...createdBy],
  contents,
})
