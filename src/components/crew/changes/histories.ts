import { billOperateHisCommonBillOperateHis } from '@/api/shared'
import { commonHistory, operationEntry, operationsBy, type HistorySource } from '@/shared/records/histories'
import { emptyTxt } from '@/utils/numbers'

/** The histories of a crew change plan. The server sends no roles for what was done to the plan, so "--" is shown. */
export const crewPlanHistory: HistorySource = {
  ...commonHistory,
  operations: operationsBy(billOperateHisCommonBillOperateHis, (row) => ({
    ...operationEntry(row),
    auditDate: row.operateDate || emptyTxt,
    auditPosition: emptyTxt,
  })),
  tabs: { audit: 'always', operations: 'always' },
  loadsWhenOpened: true,
}
