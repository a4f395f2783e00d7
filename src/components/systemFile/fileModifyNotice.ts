/*
 * Lists the notices of changed documents and shows one with its documents. Both screens only
 * supply fields and calls: documentRecordList and noticeDetail do the rest, so a notice can be
 * read here but not approved.
 */
import {
  documentModificationStatusOptions,
  ismDocumentModificationInfoGetInfo,
  ismDocumentModificationInfoGetPageByCondition,
} from '@/api/systemFile'
import { beside } from '@/shared/cells/lines'
import { pendingQueue } from '@/shared/lists/queues'
import { documentRecordList, madeBy, noticeDetail } from './documentRecord'

/**
 * There is no ship filter, so each query has an empty `vesselId`.
 */
export const fileModifyNotice = documentRecordList({
  title: 'systemModular.notice.notice',
  placeholder: 'systemModular.notice.placeHolder',
  fetchPage: ismDocumentModificationInfoGetPageByCondition,
  queue: pendingQueue('searchType'),
  statuses: documentModificationStatusOptions,
  card: {
    title: ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
    lines: [
      beside(['bj.apply.year', 'year'], ['systemModular.notice.fileNumer', 'count']),
      beside(
        ['systemModular.notice.fileModeReceiving', 'receiving'],
        ['systemModular.notice.documentRecycling', 'recovery'],
      ),
      beside(...madeBy),
    ],
  },
  opens: 'fileModifyNoticeDetail',
})

/**
 * The maker's cells stand among the others here, while the card puts them side by side.
 */
export const fileModifyNoticeDetail = noticeDetail(
  'systemModular.notice.noticeDetail',
  ismDocumentModificationInfoGetInfo,
  [
    ['bj.apply.year', 'year'],
    ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
    ...madeBy,
    ['systemModular.notice.dateOfIssue', 'issueDate'],
    ['systemModular.notice.effectiveDate', 'effectiveDate'],
  ],
)
