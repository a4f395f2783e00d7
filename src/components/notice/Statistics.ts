/*
 * Shows each piece of information on a card together with the receivers it went to. `receivers`
 * follows the list of names and takes the time and the processing at the same index, so the three
 * lists must keep the same order; a missing entry is shown as an empty text. The source menu, the
 * search and the days narrow the list.
 */
import { listOf, type Data } from '@/api/call'
import { noticeStatisticsGetInfoSources, noticeStatisticsGetPage } from '@/api/notice'
import { optionList } from '@/api/optionList'
import { cardBlocks } from '@/shared/cells/cardBlocks'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu, search, wholeDays } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { learningMark } from './learningMark'
import { ownDepartment } from './ownDepartment'

/**
 * A source is its own code: the same value serves as the text in the menu and as the value of the
 * filter.
 */
const sourceOptions = optionList(noticeStatisticsGetInfoSources, {
  text: (source) => source,
  value: (source) => source,
  first: 'notice.noticeTypeAll',
  params: () => ({}),
})

/** One row for each ship or department that received the information. The server sends three parallel lists. */
const receivers = ({ vesselIdOrdepartMentNames, receiveTimes, infoProcessings }: Data): Data[] =>
  listOf(vesselIdOrdepartMentNames).map((receiver, index) => ({
    receiver,
    time: receiveTimes?.[index],
    processing: infoProcessings?.[index],
  }))

/** Where each piece of information went, and what its receivers did with it. */
export const Statistics = recordList({
  title: 'route.informationTransferStatistics',
  fetchPage: noticeStatisticsGetPage,
  // The empty texts come after the spread and so replace any fields of the same names from
  // `ownDepartment()`.
  query: () => ({ ...ownDepartment(), statusId: '', typeId: '' }),
  filters: [search('zs.common.noticePlaceHolder'), menu('infoSources', sourceOptions), wholeDays()],
  card: {
    mark: learningMark,
    title: raw('infoSources'),
    colon: '：',
    lines: [
      ['notice.content', raw('content')],
      ['notice.handleDemand', raw('handleDemand')],
      beside(['notice.deliveryMode', raw('deliveryMode')], ['notice.deliveryTime', raw('deliveryTime')]),
    ],
    more: cardBlocks(receivers, [
      ['notice.xxqx', raw('receiver')],
      ['notice.xxcl', ({ time, processing }) => `${time ?? ''}${processing ?? ''}`],
    ]),
  },
  followUps: 'always',
})
