import { billOperateHisCommonBillOperateHis } from '@/api/shared'
import { commonHistory, operationEntry, operationsBy, type HistorySource } from '@/shared/records/histories'
import { emptyTxt } from '@/utils/numbers'

/** The histories of a crew contract: no role stands beside a name, and each place for one says so. */
export const contractHistory: HistorySource = {
  ...commonHistory,
  operations: operationsBy(billOperateHisCommonBillOperateHis, (row) => ({
    ...operationEntry(row),
    auditDate: row.operateDate || emptyTxt,
    auditPosition: emptyTxt,
  })),
  tabs: 'historiesAtOnce',
}
