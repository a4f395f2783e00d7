import { servicerMerchantInfoGetBillOperateHis } from '@/api/serviceProvider'
import { isReturned, operationsByWorkflow, type AuditEntry, type HistoryIds, type HistorySource } from '@/shared/records/histories'

const { operations, byWorkflow } = operationsByWorkflow(servicerMerchantInfoGetBillOperateHis)

/** Both history tabs load at the same time with the same `ids` object, so they share one call. */
const pending = new Map<HistoryIds, Promise<AuditEntry[]>>()
function steps(ids: HistoryIds): Promise<AuditEntry[]> {
  const entries = pending.get(ids) ?? operations!(ids).finally(() => pending.delete(ids))
  pending.set(ids, entries)
  return entries
}

/** One tab shows all steps. The other shows the decisions, which are the steps with a result. */
export const history: HistorySource = {
  operations: steps,
  byWorkflow,
  audit: async (ids) =>
    (await steps(ids))
      .filter(({ auditStatus }) => auditStatus || isReturned(auditStatus))
      .map((step) => ({ ...step, auditStatus: !isReturned(step.auditStatus) })),
}
