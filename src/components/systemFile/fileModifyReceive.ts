/*
 * Lists the notices as the ships receive them and shows one with its changed documents. It works
 * like the list of notices but has its own calls, and it adds the ship to the filters, the card
 * and the details.
 */
import {
  documentReceivingStatusOptions,
  ismDocumentReceivingInfoGetInfo,
  ismDocumentReceivingInfoGetPageByCondition,
  receivingShipOptions,
} from '@/api/systemFile'
import { beside } from '@/shared/cells/lines'
import { menu } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { documentRecordList, noticeDetail } from './documentRecord'

/**
 * The ship is sent as `vessel_id`, with an underscore, unlike the `vesselId` of the change
 * requests. The two names are not interchangeable.
 */
export const fileModifyReceive = documentRecordList({
  title: 'systemModular.receive.receive',
  placeholder: 'systemModular.receive.placeHolder',
  fetchPage: ismDocumentReceivingInfoGetPageByCondition,
  queue: pendingQueue('searchType'),
  ships: menu('vessel_id', receivingShipOptions),
  statuses: documentReceivingStatusOptions,
  card: {
    title: ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
    lines: [
      ['systemModular.receive.shipNamePerson', 'vesselName'],
      beside(['bj.apply.year', 'year'], ['systemModular.notice.fileNumer', 'count']),
      beside(
        ['systemModular.notice.dateOfIssue', 'issueDate'],
        ['systemModular.notice.effectiveDate', 'effectiveDate'],
      ),
    ],
  },
  opens: 'fileModifyReceiveDetail',
})

/**
 * Shows the ship where the notice's own screen has the maker.
 */
export const fileModifyReceiveDetail = noticeDetail(
  'systemModular.receive.receiveDetail',
  ismDocumentReceivingInfoGetInfo,
  [
    ['bj.apply.year', 'year'],
    ['navigational.apply.shipName', 'vesselName'],
    ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
    ['systemModular.notice.dateOfIssue', 'issueDate'],
    ['systemModular.notice.effectiveDate', 'effectiveDate'],
  ],
)
