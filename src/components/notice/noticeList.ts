import type { Data } from '@/api/call'
import { noticeGetPage, noticeGetTypeList } from '@/api/notice'
import { allEntry, optionList, type PickerOption } from '@/api/optionList'
import { t, type MessageKey } from '@/lang'
import { asSent } from '@/shared/cells/values'
import { menu, plainDates, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { learningMark } from './learningMark'
import { ownDepartment } from './ownDepartment'

const statusOptions = (): PickerOption[] => [
  allEntry('common.all'),
  { text: t('notice.notReceived'), value: '1' },
  { text: t('notice.received'), value: '2' },
  { text: t('common.returned'), value: '0' },
  { text: t('notice.awaitingFeedback'), value: '3' },
  { text: t('notice.feedbackGiven'), value: '4' },
]

const classOptions = optionList(noticeGetTypeList, {
  text: 'parameterValue',
  value: 'id',
  first: 'notice.allClasses',
  sends: () => ({}),
})

/** The server names a notice's state in Chinese; a state that isn't here is not shown. */
const states: Readonly<Record<string, MessageKey>> = {
  未接收: 'notice.notReceived',
  已接收: 'notice.received',
  已退回: 'common.returned',
  待反馈: 'notice.awaitingFeedback',
  已反馈: 'notice.feedbackGiven',
}
const stateText = ({ status }: Data) => (states[status] ? t(states[status]) : '')

export const noticeList = recordList({
  title: 'route.informationTransfer',
  page: noticeGetPage,
  query: ownDepartment,
  filters: [
    search('word.keyword'),
    menu('statusId', statusOptions, { caption: 'word.allStatuses' }),
    menu('typeId', classOptions, { caption: 'notice.allClasses' }),
    plainDates(),
  ],
  card: {
    mark: learningMark,
    title: asSent('theme'),
    colon: '：',
    lines: [
      [
        ['notice.class', asSent('circularTypeName')],
        ['notice.number', asSent('circularCode')],
      ],
      ['word.department', asSent('deptName')],
      ['notice.issued', asSent('dateOfIssue')],
      ['notice.validUntil', asSent('validityPeriod')],
    ],
    status: ['common.status', stateText],
  },
  opens: 'noticeDetail',
})
