import type { Call, Data } from '@/api/call'
import {
  purMaBillInfoApproveWorkFlow,
  purMapBillInfoApproveWorkFlow,
  purMapParityInfoApproveWorkFlow,
  purMapPurchasInfoApproveWorkFlow,
  purMaPurchasInfoApproveWorkFlow,
  purSpBillInfoApproveWorkFlow,
  purSpPurchasInfoApproveWorkFlow,
} from '@/api/purchase'
import { servicerMerchantInfoApproveServicerMerchant } from '@/api/serviceProvider'
import { wasteMaterialsApplyInfoChangeInfo, workflowHandle } from '@/api/shared'
import { formBody, txFileOperationInfoReviewNotPass, txFileOperationInfoReviewPass } from '@/api/systemFile'
import type { MessageKey } from '@/lang'
import type { Target } from '@/router/navigation'

type IdName = 'taskId' | 'billId' | 'purchaseId' | 'enquiryId' | 'workFlowId' | 'id' | 'servicerId'

export type DecisionScreen = 'AuditOpinion' | 'ReturnReason'

/** The query of the approval and return screens: the record's ids, and the flag of its approval method. */
export type ApprovalQuery = Readonly<Partial<Record<string, string>>>

export interface Decision {
  approved: boolean
  /** The opinion, or the reason for the return. */
  auditMind: string
}

/** The data that the record's screen hands over to the approval and return screens. */
export interface HandedOver {
  /** The record's name in messages. */
  subject: string
  wasteDetail: Data
}

/** How the approval and return screens submit the decision for a kind of record. */
export interface ApprovalMethod {
  /** Identifies the method in the address, so that the decision can still be sent after a reload. */
  flag: Readonly<Record<string, string>>
  /** The fields of the record that go into the address. */
  ids: readonly IdName[]
  /** Sent if the user leaves the opinion empty. */
  emptyOpinion?: MessageKey
  send: (query: ApprovalQuery, decision: Decision, wasteDetail?: Data) => Promise<unknown>
}

const withFlag = (flag: string) => ({ flag: { [flag]: flag }, emptyOpinion: 'wb.common.auditPass' }) as const

const handle = ({ taskId }: ApprovalQuery, { approved, auditMind }: Decision, needReapply: boolean) =>
  workflowHandle({ taskId, approved, needReapply, auditMind })

/** Decides the record's task. The server expects `needReapply: true` here, even with an approval. */
export const byTask: ApprovalMethod = {
  flag: {},
  ids: ['taskId'],
  emptyOpinion: 'dispatch.common.auditPass',
  send: (query, decision) => handle(query, decision, true),
}
export const crewPlan: ApprovalMethod = { ...byTask, ...withFlag('schedule') }
export const changedDocument: ApprovalMethod = { ...byTask, ...withFlag('ismSe') }
export const costsAndDeliveries: ApprovalMethod = { ...byTask, ...withFlag('costPayment') }

/** Decides the record's task. Here, the server expects `needReapply: true` only with a return. */
export const withoutReapplying: ApprovalMethod = {
  ...byTask,
  ...withFlag('navigation'),
  send: (query, decision) => handle(query, decision, !decision.approved),
}
/** An empty opinion is sent as it is. */
export const selfInspection: ApprovalMethod = { ...withoutReapplying, flag: { routeName: '' }, emptyOpinion: undefined }

/** The application for waste materials is saved before it is approved. */
const wasteMaterials: ApprovalMethod = {
  ...byTask,
  flag: { wasteDetail: 'wasteDetail' },
  async send(query, decision, wasteDetail) {
    if (decision.approved) await wasteMaterialsApplyInfoChangeInfo(wasteDetail)
    return byTask.send(query, decision)
  },
}

/** Each kind of purchasing bill has its own call. */
const bill = (flag: string, id: 'billId' | 'purchaseId' | 'enquiryId', call: Call): ApprovalMethod => ({
  ...withFlag(flag),
  ids: ['taskId', id, 'workFlowId'],
  send: ({ [id]: billId, workFlowId }, { approved, auditMind }) =>
    call({ auditMind, [id]: billId, isApprove: approved ? 1 : 2, workFlowId }),
})
export const spareStatement = bill('spStatement', 'billId', purSpBillInfoApproveWorkFlow)
export const materialStatement = bill('maStatement', 'billId', purMaBillInfoApproveWorkFlow)
export const materialOrder = bill('maPurchase', 'purchaseId', purMaPurchasInfoApproveWorkFlow)
export const spareOrder = bill('spPurchase', 'purchaseId', purSpPurchasInfoApproveWorkFlow)
export const chartComparison = bill('naviParity', 'enquiryId', purMapParityInfoApproveWorkFlow)
export const chartOrder = bill('naviPurchase', 'purchaseId', purMapPurchasInfoApproveWorkFlow)
export const chartStatement = bill('naviStatement', 'billId', purMapBillInfoApproveWorkFlow)

export const circulatingForm: ApprovalMethod = {
  ...withFlag('ismSeCir'),
  ids: ['id'],
  send({ id = '' }, { approved, auditMind }) {
    const review = approved ? txFileOperationInfoReviewPass : txFileOperationInfoReviewNotPass
    return review(formBody({ id, message: auditMind }))
  },
}

export const serviceProvider: ApprovalMethod = {
  ...withFlag('serviceProvider'),
  ids: ['taskId', 'servicerId'],
  send: ({ servicerId }, { approved, auditMind }) =>
    servicerMerchantInfoApproveServicerMerchant({ auditMind, isApprove: approved ? 1 : 2, merchantInfo: { servicerId } }),
}

const approvalMethods: readonly ApprovalMethod[] = [
  selfInspection,
  wasteMaterials,
  spareStatement,
  materialStatement,
  materialOrder,
  spareOrder,
  crewPlan,
  changedDocument,
  circulatingForm,
  withoutReapplying,
  chartComparison,
  chartOrder,
  chartStatement,
  costsAndDeliveries,
  serviceProvider,
]

/**
 * Returns the first method whose flag is in the address. The flag's value in the address doesn't matter, unless the
 * method's own value is empty: then the address must have an empty one too.
 */
export function approvalMethodOf(query: ApprovalQuery): ApprovalMethod {
  // Some addresses say "spareApply" instead of "navigation".
  const flags = query.spareApply ? { ...query, navigation: '' } : query
  const matches = ([name, value]: [string, string]) => (value ? flags[name] !== undefined : flags[name] === '')
  return approvalMethods.find(({ flag }) => Object.entries(flag).every(matches)) ?? byTask
}

/** The link to the approval or return screen of a record. */
export const toDecision = (name: DecisionScreen, method: ApprovalMethod, record: Data, subject?: string): Target => ({
  name,
  query: { ...Object.fromEntries(method.ids.map((id) => [id, record[id]])), ...method.flag },
  handOver: { subject },
})
