import { superviseNoticeGetPage } from '@/api/notice'
import { asSent } from '@/shared/cells/values'
import { plainDates, search } from '@/shared/lists/filters'
import { plainQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { learningMark } from './learningMark'
import { ownDepartment } from './ownDepartment'

/** What authorities and other outside offices have sent, until it is dealt with. */
export const superviseNoticeList = recordList({
  title: 'route.regulatoryInformation',
  page: superviseNoticeGetPage,
  query: () => ({ ...ownDepartment(), statusId: '', typeId: '' }),
  filters: [search('zs.common.noticePlaceHolder'), plainQueue(), plainDates()],
  card: {
    mark: learningMark,
    title: asSent('theme'),
    colon: '：',
    lines: [
      [
        ['notice.DateOfReceipt', asSent('dateOfReceipt')],
        ['notice.ReceivingRegistrant', asSent('receivingRegistrant')],
      ],
      [
        ['notice.DateOfIssue', asSent('dateOfIssue')],
        ['notice.urgency', asSent('urgency')],
      ],
      ['notice.UnitOfCommunication', asSent('sourceUnit')],
    ],
    status: ['notice.noticeListKeyState', ({ approveStatus, status }) => approveStatus || status || ''],
  },
  opens: 'superviseDetail',
  followUps: () => true,
})
