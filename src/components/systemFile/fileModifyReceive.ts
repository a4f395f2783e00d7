import {
  documentReceivingStatusOptions,
  ismDocumentReceivingInfoGetInfo,
  ismDocumentReceivingInfoGetPageByCondition,
  receivingShipOptions,
} from '@/api/systemFile'
import { menu } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { documentRecordList, noticeDetail } from './documentRecord'

export const fileModifyReceive = documentRecordList({
  title: 'systemModular.receive.receive',
  placeholder: 'systemModular.receive.placeHolder',
  page: ismDocumentReceivingInfoGetPageByCondition,
  queue: pendingQueue('searchType'),
  ships: menu('vessel_id', receivingShipOptions),
  statuses: documentReceivingStatusOptions,
  card: {
    title: ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
    lines: [
      ['systemModular.receive.shipNamePerson', 'vesselName'],
      [
        ['word.year', 'year'],
        ['systemModular.notice.fileNumer', 'count'],
      ],
      [
        ['word.issueDate', 'issueDate'],
        ['word.effectiveDate', 'effectiveDate'],
      ],
    ],
  },
  opens: 'fileModifyReceiveDetail',
})

export const fileModifyReceiveDetail = noticeDetail(
  'systemModular.receive.receiveDetail',
  ismDocumentReceivingInfoGetInfo,
  [
    ['word.year', 'year'],
    ['word.ship', 'vesselName'],
    ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
    ['word.issueDate', 'issueDate'],
    ['word.effectiveDate', 'effectiveDate'],
  ],
)
