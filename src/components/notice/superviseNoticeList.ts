/*
 * Describes the list of regulatory information, with the same mark, search text and department
 * condition as the list of notices. The state on a card is shown as the server sends it, without
 * translation: approveStatus comes first, then status, and the text is empty if both are missing.
 */
import { superviseNoticeGetPage } from '@/api/notice'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { search, wholeDays } from '@/shared/lists/filters'
import { plainQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { learningMark } from './learningMark'
import { ownDepartment } from './ownDepartment'

/** Information from authorities and other outside offices that the company has to handle. */
export const superviseNoticeList = recordList({
  title: 'route.regulatoryInformation',
  fetchPage: superviseNoticeGetPage,
  // Being a function, it can read the department anew for each query. No menu for a state or a
  // type is among the filters below.
  query: () => ({ ...ownDepartment(), statusId: '', typeId: '' }),
  filters: [search('zs.common.noticePlaceHolder'), plainQueue(), wholeDays()],
  card: {
    mark: learningMark,
    title: raw('theme'),
    colon: '：',
    lines: [
      beside(
        ['notice.DateOfReceipt', raw('dateOfReceipt')],
        ['notice.ReceivingRegistrant', raw('receivingRegistrant')],
      ),
      beside(['notice.DateOfIssue', raw('dateOfIssue')], ['notice.urgency', raw('urgency')]),
      ['notice.UnitOfCommunication', raw('sourceUnit')],
    ],
    status: ['notice.noticeListKeyState', ({ approveStatus, status }) => approveStatus || status || ''],
  },
  opens: 'superviseDetail',
  followUps: 'always',
})
