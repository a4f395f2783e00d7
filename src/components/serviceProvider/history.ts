import { servicerMerchantInfoGetBillOperateHis } from '@/api/serviceProvider'
import { operationsByWorkflow, type AuditEntry, type HistoryIds, type HistorySource } from '@/shared/records/histories'

const { operations, byWorkflow } = operationsByWorkflow(servicerMerchantInfoGetBillOperateHis)

/** Both tabs ask at the same moment, with the same ids: one call answers them. */
const underWay = new Map<HistoryIds, Promise<AuditEntry[]>>()
function steps(ids: HistoryIds): Promise<AuditEntry[]> {
  const answer = underWay.get(ids) ?? operations!(ids).finally(() => underWay.delete(ids))
  underWay.set(ids, answer)
  return answer
}

/** Every step stands in one history; those with a result are the decisions. */
export const history: HistorySource = {
  operations: steps,
  byWorkflow,
  audit: async (ids) =>
    (await steps(ids))
      .filter(({ auditStatus }) => auditStatus)
      .map((step) => ({ ...step, auditStatus: Number(step.auditStatus) !== 0 })),
}
