import { listOf } from '@/api/call'
import { billOperateHisGetBillOperateHis, purSupplyMatCommonSelectBillHistory } from '@/api/purchase'
import { localizedField } from '@/lang'
import {
  auditEntry,
  billOfChain,
  operationEntry,
  operationsBy,
  type AuditEntry,
  type HistorySource,
} from '@/shared/records/histories'

/** The kind of a bill, as the calls for its history name it. */
export type BillType = 'appl' | 'enquiry' | 'parity' | 'purchas' | 'bill'

const ofBill = (queryType: BillType) => (billId: string) => ({ billId, queryType })

/** An inquiry is sent, and decided by nobody. */
const ofChain = (billType: BillType): HistorySource =>
  billType === 'enquiry' ? { ...billOfChain, audit: undefined } : billOfChain

/** The applications of all chains. */
export const applicationHistory: HistorySource = {
  operations: operationsBy(billOperateHisGetBillOperateHis, operationEntry, ofBill('appl')),
}

/** The bills of spare-part purchasing. */
export const spareBillHistory = (billType: BillType): HistorySource => ({
  ...ofChain(billType),
  operations: operationsBy(billOperateHisGetBillOperateHis, operationEntry, ofBill(billType)),
})

/** The bills of navigation-supply purchasing. */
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

/** Materials, and the statements of charts: the steps of every bill in the chain, the latest first. */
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
