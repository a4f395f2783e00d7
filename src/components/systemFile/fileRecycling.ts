/*
 * Lists the document copies that were taken back and shows how they were destroyed. The list comes
 * from documentRecordList, with a ship filter that writes `vessel_id`. The detail screen takes the
 * read-only settings of the notices but has its own second tab, since a record here describes one
 * act of destruction and not a series of changed documents.
 */
import { shipOptions } from '@/api/shared'
import {
  documentRecoveryStatusOptions,
  ismDocumentRecoveryInfoGetInfo,
  ismDocumentRecoveryInfoGetPageByCondition,
} from '@/api/systemFile'
import { beside } from '@/shared/cells/lines'
import { menu } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { approvedTotal } from '@/shared/records/approvedTotal'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells, remark } from '@/shared/records/sections'
import { documentRecordList, readOnlyWithHistory } from './documentRecord'

/** Superseded copies that were taken out of use. */
export const fileRecycling = documentRecordList({
  title: 'systemModular.handle.handle',
  placeholder: 'systemModular.handle.placeHolder',
  fetchPage: ismDocumentRecoveryInfoGetPageByCondition,
  queue: pendingQueue('searchType'),
  ships: menu('vessel_id', shipOptions),
  statuses: documentRecoveryStatusOptions,
  card: {
    title: ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
    lines: [
      beside(['navigational.apply.shipName', 'vesselName'], ['wb.report.executionUser', 'executor']),
      beside(
        ['systemModular.handle.invalidDate', 'effectiveDate'],
        ['systemModular.handle.destructionDate', 'destructionDate'],
      ),
    ],
  },
  opens: 'fileRecyclingDetail',
})

/**
 * The fields of the second tab lie in the record itself, so neither withLines nor child cards are
 * needed. `effectiveDate` has the label of the invalid date here, though the notices show a field
 * of that name as the effective date. The two remarks are separate fields: `remark` belongs to the
 * basics, `detailRemark` to the destruction.
 */
export const fileRecyclingDetail = recordDetail({
  title: 'systemModular.handle.handleDetail',
  fetchRecord: ismDocumentRecoveryInfoGetInfo,
  ...readOnlyWithHistory,
  tabs: [
    basicsTab(
      [
        ['navigational.apply.shipName', 'vesselName'],
        ['bj.apply.year', 'year'],
        ['systemModular.notice.modificationNoticeNo', 'noticeNo'],
        ['systemModular.notice.dateOfIssue', 'issueDate'],
        ['systemModular.handle.invalidDate', 'effectiveDate'],
      ],
      { status: 'status', after: [remark('remark')] },
    ),
    {
      title: 'systemModular.handle.handleSituation',
      sections: [
        cells([
          ['systemModular.handle.copies', 'number'],
          ['systemModular.handle.destructionDate', 'destructionDate'],
          ['wb.report.executionUser', 'executor'],
        ]),
        remark('detailRemark'),
      ],
      foot: approvedTotal,
    },
  ],
})
