import { financeBillOperateHisGetBillOperateHis } from '@/api/cost'
import { billOfChain, operationsBy, type HistorySource } from '@/shared/records/histories'

/** Monthly budgets and payment requests. */
export const costHistory: HistorySource = {
  ...billOfChain,
  operations: operationsBy(financeBillOperateHisGetBillOperateHis),
}
