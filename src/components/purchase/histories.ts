import { listOf } from '@/api/call'
import { billOperateHisGetBillOperateHis, purSupplyMatCommonSelectBillHistory } from '@/api/purchase'
import { localizedField } from '@/lang'
import {
  auditEntry,
  billChainHistory,
  operationEntry,
  operationsBy,
  type AuditEntry,
  type HistorySource,
} from '@/shared/records/histories'

/** The kind of a bill, as the history calls name it. */
export type BillType = 'appl' | 'enquiry' | 'parity' | 'purchas' | 'bill'

const ofBill = (queryType: BillType) => (billId: string) => ({ billId, queryType })

/** The common part of the histories. An inquiry has no approval. */
const ofChain = (billType: BillType): HistorySource =>
  billType === 'enquiry' ? { ...billChainHistory, audit: undefined } : billChainHistory

/** For the applications of all chains. */
export const applicationHistory: HistorySource = {
  operations: operationsBy(billOperateHisGetBillOperateHis, operationEntry, ofBill('appl')),
}

/** For the bills of spare-part purchasing. */
export const spareBillHistory = (billType: BillType): HistorySource => ({
  ...ofChain(billType),
  operations: operationsBy(billOperateHisGetBillOperateHis, operationEntry, ofBill(billType)),
})

/** For the bills of navigation-supply purchasing. */
export const naviPurchaseHistory = (billType: BillType): HistorySource => ({
  ...ofChain(billType),
  operations: operationsBy(
    billOperateHisGetBillOperateHis,
    (row) => ({
      ...operationEntry(row),
      auditStatus: row.approveResult ?? row.state,
      auditOpinion: row.verifyRemark ?? row.auditMind,
    }),
    ofBill(billType),
  ),
})

/** For the bills of materials and the statements of charts: the steps of all bills in the chain, the latest first. */
export const materialBillHistory = (billType: BillType): HistorySource => ({
  ...ofChain(billType),
  async operations({ historyId }) {
    const { data } = await purSupplyMatCommonSelectBillHistory(ofBill(billType)(historyId))
    return listOf(data)
      .flatMap(({ state, datas }) =>
        listOf(datas).map((step): AuditEntry => ({
          ...auditEntry(step),
          auditStatus: state,
          dealMsg: localizedField(step, 'taskName') as string,
        })),
      )
      .reverse()
  },
})
