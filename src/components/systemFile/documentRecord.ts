/*
 * Builds the lists and detail screens that the records about changed documents have in common. A
 * screen passes its texts, calls and filters to documentRecordList, which puts them into one fixed
 * layout. noticeDetail does the same for notices: it fetches the record, brings in its lines
 * through withLines and shows them in a second tab. The cells of the maker and the read-only
 * settings are shared with screens that build their own details.
 */
import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import { companyDeptOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import { createdBy } from '@/shared/cells/createdBy'
import { fileLink } from '@/shared/cells/fileLink'
import { beside, type Cell } from '@/shared/cells/lines'
import { chips, dateRange, search, statuses, type Filter } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { approvedTotal } from '@/shared/records/approvedTotal'
import { noButtons } from '@/shared/records/screenButtons'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, childCards, remark, type RecordTab } from '@/shared/records/sections'

/**
 * What differs between these lists. Everything else, such as the department filter and the date
 * range, is fixed in documentRecordList.
 */
interface DocumentRecord {
  title: MessageKey
  placeholder: MessageKey
  fetchPage: Call
  queue: Filter
  /**
   * Without a ship filter the query carries an empty `vesselId` instead. With one, that field is
   * left out of the fixed query.
   */
  ships?: Filter
  statuses: () => PickerOption[]
  /**
   * These stand between the status filter and the date range.
   */
  more?: Filter[]
  /**
   * Only title and lines can be chosen, because the list sets the colon and the status field
   * itself.
   */
  card: Pick<Card, 'title' | 'lines'>
  /**
   * Serves both as the target of a tap and as the list's only follow-up.
   */
  opens: RouteName
}

/** A list of records about changed documents. */
export const documentRecordList = (kind: DocumentRecord) =>
  recordList({
    title: kind.title,
    fetchPage: kind.fetchPage,
    query: { orderColunm: '', order: '', ...(!kind.ships && { vesselId: '' }) },
    filters: [
      search(kind.placeholder),
      kind.queue,
      ...(kind.ships ? [kind.ships] : []),
      chips('deptId', 'systemModular.systenFile.applyDept', companyDeptOptions),
      statuses(kind.statuses),
      ...(kind.more ?? []),
      dateRange('startDate', 'endDate', 'systemModular.systemFunction.createdDate'),
    ],
    card: { ...kind.card, colon: '：', status: 'status' },
    opens: kind.opens,
    followUps: [kind.opens],
  })

/**
 * Several cells, to be spread: inside `beside` they share a line, in a plain list of cells each
 * stands on its own.
 */
export const madeBy = createdBy('makeUser', 'makeDate')

/** For records that can't be approved here, even if the user has a task for them. */
export const readOnlyWithHistory = { histories: operationHistory, approvalButtons: noButtons }

/** The tab with the changed documents of a notice. */
const documents: RecordTab = {
  title: 'systemModular.review.fileContent',
  sections: [
    childCards('details', {
      title: 'documentNumber',
      lines: [
        ['systemModular.notice.modificaNature', 'modification'],
        ['systemModular.notice.modificaReasons', 'reasons'],
        beside(
          ['systemModular.notice.originalDditionNumber', 'oldVersionNo'],
          ['systemModular.notice.newEditionNumber', 'newVersionNo'],
        ),
        ['systemModular.notice.mainModiContents', 'mainContents'],
        fileLink('systemModular.review.modifiedFile', 'appendixFlag'),
      ],
    }),
  ],
  foot: approvedTotal,
}

/** A notice of changed documents, with these documents. */
export const noticeDetail = (title: MessageKey, fetchRecord: Call, cells: readonly Cell[]) =>
  recordDetail({
    title,
    fetchRecord,
    transform: withLines,
    ...readOnlyWithHistory,
    tabs: [basicsTab(cells, { status: 'status', after: [remark('remark')] }), documents],
  })
