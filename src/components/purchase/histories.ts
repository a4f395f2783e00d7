import type { Data } from '@/api/call'
import { billOperateHisGetBillOperateHis, purSupplyMatCommonSelectBillHistory } from '@/api/purchase'
import { inLanguage } from '@/lang'
import { auditEntry, billOfChain, operationEntry, operationsBy, type AuditEntry, type HistorySource } from '@/shared/records/histories'

/** The kind of a bill, as the calls for its history name it. */
export type BillType = 'appl' | 'enquiry' | 'quotes' | 'parity' | 'purchas' | 'bill'

const ofBill = (queryType: BillType) => (billId: string) => ({ billId, queryType })

/** The bills of spare-part purchasing. */
export const spareBillHistory = (billType: BillType): HistorySource => ({
  ...billOfChain,
  operations: operationsBy(billOperateHisGetBillOperateHis, operationEntry, ofBill(billType)),
})

/** The bills of navigation-supply purchasing. */
export const naviPurchaseHistory = (billType: BillType): HistorySource => ({
  ...billOfChain,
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

/** The bills of material purchasing: the steps of every bill in the chain, the latest first. */
export const materialBillHistory = (billType: BillType): HistorySource => ({
  ...billOfChain,
  async operations({ historyId }) {
    const { data } = await purSupplyMatCommonSelectBillHistory(ofBill(billType)(historyId))
    const bills: Data[] = data ?? []
    return bills
      .flatMap(({ state, datas }) =>
        (datas ?? []).map(
          (step: Data): AuditEntry => ({
            ...auditEntry(step),
            auditStatus: state,
            dealMsg: inLanguage(step, 'taskName') as string,
          }),
        ),
      )
      .reverse()
  },
})
