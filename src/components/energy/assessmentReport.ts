/*
 * Lists the ships' self-assessments and shows one of them, with its document in a second tab. Both
 * screens give createdBy the same two fields: on the card beside puts the result on one line, and
 * in the detail it is spread into separate cells.
 */
import type { Data } from '@/api/call'
import { oilSelfAssessmentReportOne, oilSelfAssessmentReportPage, oilSelfAssessmentReportStatusOptions } from '@/api/energy'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { dateRange, search, shipFilter, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, documentTab, noData, when } from '@/shared/records/sections'
import { remarkAndFiles } from './remarkAndFiles'

/** The ships' assessments of their own energy efficiency. */
export const assessmentReport = recordList({
  title: 'energy.assessmentReport',
  fetchPage: oilSelfAssessmentReportPage,
  filters: [
    search('cw.inOperation.message1'),
    workQueue('statusType', '0'),
    shipFilter(),
    statuses(oilSelfAssessmentReportStatusOptions),
    dateRange('reportDateStart', 'reportDateEnd'),
  ],
  card: {
    title: ['energy.reportName', 'templateName'],
    lines: [
      ['cg.parity.vesselName', 'vesselName'],
      beside(...createdBy('reporter', 'reportDate')),
      ['cg.sparePurchase.remark', 'recordMemo'],
    ],
    status: approvalState('statusName'),
  },
  opens: 'assessmentReportDetail',
})

/**
 * The name alone decides whether there is a report, and filePathId isn't looked at. Undefined,
 * null and an empty name all count as no report.
 */
const hasReport = ({ templateName }: Data) => !!templateName
/**
 * Kept apart from the detail because its title and its sections are used separately: the title
 * stays, while the sections depend on hasReport.
 */
const report = documentTab('energy.assessmentReport', { name: 'templateName', file: 'filePathId' })

/**
 * The two conditions in the second tab are opposites, so a record gets either the document or
 * noData, not both.
 */
export const assessmentReportDetail = recordDetail({
  title: 'energy.assessmentReportDetail',
  fetchRecord: oilSelfAssessmentReportOne,
  tabs: [
    basicsTab([['navigation.application.shipName', 'vesselName'], ...createdBy('reporter', 'reportDate')], {
      status: approvalState('statusName'),
      after: remarkAndFiles,
    }),
    {
      title: report.title,
      sections: [...when(hasReport, report.sections), ...when((record) => !hasReport(record), [noData])],
    },
  ],
})
