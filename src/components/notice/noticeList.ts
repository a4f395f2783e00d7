/*
 * Describes the screen that lists the notices of the user's department: how a page is fetched,
 * which filters narrow it and what a card shows. The two pickers get their options differently:
 * the states are written out here, while the classes are requested from the server. A state has
 * two forms, a digit in the filter and a Chinese text in the record, so a new state needs an entry
 * in both tables. A tap on a card opens noticeDetail.
 */
import type { Data } from '@/api/call'
import { noticeGetPage, noticeGetTypeList } from '@/api/notice'
import { allOption, optionList, type PickerOption } from '@/api/optionList'
import { t, type MessageKey } from '@/lang'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu, search, wholeDays } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { learningMark } from './learningMark'
import { ownDepartment } from './ownDepartment'

/**
 * The labels are looked up at each call, so they follow the language that is set then.
 */
const statusOptions = (): PickerOption[] => [
  allOption('notice.noticeTypeAll'),
  { text: t('notice.noticeTypeWJS'), value: '1' },
  { text: t('notice.noticeTypeYJS'), value: '2' },
  { text: t('notice.noticeTypeYTH'), value: '0' },
  { text: t('notice.noticeListValDFK'), value: '3' },
  { text: t('notice.noticeListValYFK'), value: '4' },
]

const classOptions = optionList(noticeGetTypeList, {
  text: 'parameterValue',
  value: 'id',
  first: 'notice.noticeClassAll',
  params: () => ({}),
})

/** The server sends the state as a Chinese text. A state that isn't in this table is not shown. */
const states: Readonly<Record<string, MessageKey>> = {
  未接收: 'notice.noticeListValWJS',
  已接收: 'notice.noticeListValYJS',
  已退回: 'notice.noticeListValYTH',
  待反馈: 'notice.noticeListValDFK',
  已反馈: 'notice.noticeListValYFK',
}
/**
 * For example, 待反馈 gives the text of notice.noticeListValDFK. The check keeps t from being called
 * without a key.
 */
const stateText = ({ status }: Data) => (states[status] ? t(states[status]) : '')

export const noticeList = recordList({
  title: 'route.informationTransfer',
  fetchPage: noticeGetPage,
  query: ownDepartment,
  filters: [
    search('zs.common.noticePlaceHolder'),
    menu('statusId', statusOptions, { caption: 'notice.list.statusAll' }),
    menu('typeId', classOptions, { caption: 'notice.list.typeAll' }),
    wholeDays(),
  ],
  card: {
    mark: learningMark,
    title: raw('theme'),
    colon: '：',
    lines: [
      beside(['notice.noticeListKeyClass', raw('circularTypeName')], ['notice.noticeListKeyCode', raw('circularCode')]),
      ['notice.noticeListKeyDW', raw('deptName')],
      ['notice.noticeListKeyCDate', raw('dateOfIssue')],
      ['notice.noticeListKeyEDate', raw('validityPeriod')],
    ],
    status: ['notice.noticeListKeyState', stateText],
  },
  opens: 'noticeDetail',
})
