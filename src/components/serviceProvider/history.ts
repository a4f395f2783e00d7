import { servicerMerchantInfoGetBillOperateHis } from '@/api/serviceProvider'
import { operationsByWorkflow, type HistorySource } from '@/shared/records/histories'

const { operations, byWorkflow } = operationsByWorkflow(servicerMerchantInfoGetBillOperateHis)

/** Every step stands in one history; those with a result are the decisions. */
export const history: HistorySource = {
  operations,
  byWorkflow,
  audit: async (ids) =>
    (await operations!(ids))
      .filter(({ auditStatus }) => auditStatus)
      .map((step) => ({ ...step, auditStatus: Number(step.auditStatus) !== 0 })),
}
