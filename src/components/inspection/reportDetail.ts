import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { fileLink } from '@/shared/cells/fileLink'
import type { Cell } from '@/shared/cells/lines'
import { approvalHistory } from '@/shared/records/histories'
import { recordDetail, type DetailDescription } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark, type RecordTab } from '@/shared/records/sections'
import { parseItems } from './parseItems'

interface ReportDetail extends DetailDescription {
  /** The field with items that the server may send as JSON text. */
  itemsField?: string
}

/** The screen of an inspection or defect report, with the steps of its approval. */
export const reportDetail = ({ itemsField, ...description }: ReportDetail) =>
  recordDetail({
    histories: approvalHistory,
    transform: itemsField ? (report: Data) => ({ ...report, [itemsField]: parseItems(report[itemsField]) }) : undefined,
    ...description,
  })

/** The first tab of every report. */
export const reportBasics = (
  cells: readonly Cell[],
  { title = 'insp.common.tabBase' as MessageKey, files = filesCell('appendixIds', 'oil.common.file') } = {},
): RecordTab =>
  basicsTab([['insp.supply.reportNo', 'serialNumber'], ...cells], {
    title,
    status: approvalState(),
    after: [remark(), files],
  })

/** The files of a single defect. */
export const defectFiles = fileLink('common.file', 'appendixIds')

/** How a defect is handled, and by which department. Without a method, nothing has been decided yet. */
export const handling = ({ processingMethodName, processingMethodDeptName }: Data) =>
  processingMethodName ? [processingMethodName, processingMethodDeptName].filter(Boolean).join('; ') : undefined
