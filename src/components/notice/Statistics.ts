import { noticeStatisticsGetInfoSources, noticeStatisticsGetPage } from '@/api/notice'
import { optionList } from '@/api/optionList'
import { asSent } from '@/shared/cells/values'
import { menu, plainDates, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { learningMark } from './learningMark'
import { ownDepartment } from './ownDepartment'
import ReceiverLines from './ReceiverLines.vue'

const sourceOptions = optionList(noticeStatisticsGetInfoSources, {
  text: (source) => source,
  value: (source) => source,
  first: 'notice.noticeTypeAll',
  sends: () => ({}),
})

/** Where each piece of information went, and what its receivers did with it. */
export const Statistics = recordList({
  title: 'route.informationTransferStatistics',
  page: noticeStatisticsGetPage,
  query: () => ({ ...ownDepartment(), statusId: '', typeId: '' }),
  filters: [search('zs.common.noticePlaceHolder'), menu('infoSources', sourceOptions), plainDates()],
  card: {
    mark: learningMark,
    title: asSent('infoSources'),
    colon: '：',
    lines: [
      ['notice.content', asSent('content')],
      ['notice.handleDemand', asSent('handleDemand')],
      [
        ['notice.deliveryMode', asSent('deliveryMode')],
        ['notice.deliveryTime', asSent('deliveryTime')],
      ],
    ],
    more: ReceiverLines,
  },
  followUps: () => true,
})
