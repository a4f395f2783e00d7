import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { fileLink } from '@/shared/cells/fileLink'
import type { Cell } from '@/shared/cells/lines'
import { approvalHistory } from '@/shared/records/histories'
import { recordDetail, type DetailDescription } from '@/shared/records/recordDetail'
import { filesCell, basics, remark, type RecordTab } from '@/shared/records/sections'
import { listIn } from './listIn'

interface ReportDetail extends DetailDescription {
  /** The list of items that may come as a text. */
  items?: string
}

/** An inspection or a defect, with the steps of its approval. */
export const reportDetail = ({ items, ...description }: ReportDetail) =>
  recordDetail({
    histories: approvalHistory,
    transform: items ? (report: Data) => ({ ...report, [items]: listIn(report[items]) }) : undefined,
    ...description,
  })

/** The tab with which each of them begins. */
export const reportBasics = (
  cells: readonly Cell[],
  { title = 'insp.common.tabBase' as MessageKey, files = filesCell('appendixIds', 'oil.common.file') } = {},
): RecordTab =>
  basics([['insp.supply.reportNo', 'serialNumber'], ...cells], {
    title,
    status: approvalState(),
    after: [remark(), files],
  })

/** The files of a single defect. */
export const filesOfLine = fileLink('common.file', 'appendixIds')

/** How a defect is dealt with, and by which department; without the former, nothing is settled yet. */
export const handling = ({ processingMethodName, processingMethodDeptName }: Data) =>
  processingMethodName ? [processingMethodName, processingMethodDeptName].filter(Boolean).join('; ') : undefined
