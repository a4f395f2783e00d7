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

/** What the address of the approval and return screens holds: ids, and the flag by which it names the way. */
export type ApprovalQuery = Readonly<Partial<Record<string, string>>>

export interface Decision {
  approved: boolean
  /** The opinion, or the reason for the return. */
  auditMind: string
}

/** What the screen before hands over. */
export interface HandedOver {
  /** What the user knows the record by. */
  about: string
  wasteDetail: Data
}

/** A way to decide records on the approval and the return screen. */
export interface ApprovalMethod {
  /** Names it in the address, so that a decision survives a reload. */
  flag: Readonly<Record<string, string>>
  /** What the address needs of the record. */
  ids: readonly IdName[]
  /** Stands for an opinion that was left empty. */
  emptyOpinion?: MessageKey
  send: (query: ApprovalQuery, decision: Decision, wasteDetail?: Data) => Promise<unknown>
}

const named = (flag: string) => ({ flag: { [flag]: flag }, emptyOpinion: 'wb.common.auditPass' }) as const

const handle = ({ taskId }: ApprovalQuery, { approved, auditMind }: Decision, needReapply: boolean) =>
  workflowHandle({ taskId, approved, needReapply, auditMind })

/** Decides the record's task; the applicant then applies again. */
export const byTask: ApprovalMethod = {
  flag: {},
  ids: ['taskId'],
  emptyOpinion: 'dispatch.common.auditPass',
  send: (query, decision) => handle(query, decision, true),
}
export const crewPlan: ApprovalMethod = { ...byTask, ...named('schedule') }
export const changedDocument: ApprovalMethod = { ...byTask, ...named('ismSe') }
export const costsAndDeliveries: ApprovalMethod = { ...byTask, ...named('costPayment') }

/** Decides the record's task; after an approval nobody applies again. */
export const withoutReapplying: ApprovalMethod = {
  ...byTask,
  ...named('navigation'),
  send: (query, decision) => handle(query, decision, !decision.approved),
}
/** An opinion that was left empty stays so. */
export const ownInspection: ApprovalMethod = { ...withoutReapplying, flag: { routeName: '' }, emptyOpinion: undefined }

/** The application for waste materials is saved before it is approved. */
const wasteMaterials: ApprovalMethod = {
  ...byTask,
  flag: { wasteDetail: 'wasteDetail' },
  async send(query, decision, wasteDetail) {
    if (decision.approved) await wasteMaterialsApplyInfoChangeInfo(wasteDetail)
    return byTask.send(query, decision)
  },
}

/** Decides a bill of purchasing by a call of its own. */
const bill = (flag: string, id: 'billId' | 'purchaseId' | 'enquiryId', call: Call): ApprovalMethod => ({
  ...named(flag),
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
  ...named('ismSeCir'),
  ids: ['id'],
  send({ id = '' }, { approved, auditMind }) {
    const review = approved ? txFileOperationInfoReviewPass : txFileOperationInfoReviewNotPass
    return review(formBody({ id, message: auditMind }))
  },
}

export const serviceProvider: ApprovalMethod = {
  ...named('serviceProvider'),
  ids: ['taskId', 'servicerId'],
  send: ({ servicerId }, { approved, auditMind }) =>
    servicerMerchantInfoApproveServicerMerchant({ auditMind, isApprove: approved ? 1 : 2, merchantInfo: { servicerId } }),
}

const approvalMethods: readonly ApprovalMethod[] = [
  ownInspection,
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

/** The first way that the address names is taken: a flag counts with any value, unless it has to be empty. */
export function approvalMethodOf(query: ApprovalQuery): ApprovalMethod {
  // Another name for the same.
  const flags = query.spareApply ? { ...query, navigation: '' } : query
  const isNamed = ([name, value]: [string, string]) => (value ? flags[name] !== undefined : flags[name] === '')
  return approvalMethods.find(({ flag }) => Object.entries(flag).every(isNamed)) ?? byTask
}

/** Leads to the screen on which a record is approved or returned; `about` is what the user knows it by. */
export const toDecision = (name: DecisionScreen, way: ApprovalMethod, record: Data, about?: string): Target => ({
  name,
  query: { ...Object.fromEntries(way.ids.map((id) => [id, record[id]])), ...way.flag },
  handOver: { about },
})
