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
import type { ApiResponse } from '@/utils/request'

type IdName = 'taskId' | 'billId' | 'purchaseId' | 'enquiryId' | 'workFlowId' | 'id' | 'servicerId'

type KindFlag =
  | 'routeName'
  | 'wasteDetail'
  | 'spStatement'
  | 'maStatement'
  | 'maPurchase'
  | 'spPurchase'
  | 'schedule'
  | 'ismSe'
  | 'ismSeCir'
  | 'navigation'
  | 'spareApply'
  | 'naviParity'
  | 'naviPurchase'
  | 'naviStatement'
  | 'costPayment'
  | 'serviceProvider'

/** What the address of the approval and return screens holds: ids, and the flag that names the kind. */
export type ApprovalQuery = { readonly [Name in IdName | KindFlag]?: string }

/** What the screen before hands over. */
export interface HandedOver {
  /** What the user knows the record by. */
  about: string
  wasteDetail: Data
}

export interface Decision {
  approved: boolean
  /** The opinion, or the reason for the return. */
  auditMind: string
}

interface ApprovalKind {
  applies: (query: ApprovalQuery, approves: boolean) => boolean
  /** Stands for an opinion that was left empty. */
  emptyOpinion?: MessageKey
  send: (query: ApprovalQuery, decision: Decision, wasteDetail?: Data) => Promise<ApiResponse>
}

/** A flag counts with any value, the empty one included. */
const flag = (name: KindFlag) => (query: ApprovalQuery) => query[name] !== undefined

/** A task of the workflow; some records go on without a new application when they are approved. */
const task =
  (reapplyAfterApproval = true) =>
  ({ taskId }: ApprovalQuery, { approved, auditMind }: Decision) =>
    workflowHandle({ taskId, approved, needReapply: !approved || reapplyAfterApproval, auditMind })

const bill =
  (call: Call, id: 'billId' | 'purchaseId' | 'enquiryId') =>
  (query: ApprovalQuery, { approved, auditMind }: Decision) =>
    call({ auditMind, [id]: query[id], isApprove: approved ? 1 : 2, workFlowId: query.workFlowId })

const billPassed = { emptyOpinion: 'wb.common.auditPass' } as const

/** The first kind that applies decides which call is sent. */
const approvalKinds: readonly ApprovalKind[] = [
  // Own inspections: an empty opinion is sent as it is.
  { applies: ({ routeName }) => routeName === '', send: task(false) },
  // The application for waste materials is saved before it is approved; a return needs no saving.
  {
    applies: (query, approves) => approves && flag('wasteDetail')(query),
    emptyOpinion: 'dispatch.common.auditPass',
    async send(query, decision, wasteDetail) {
      await wasteMaterialsApplyInfoChangeInfo(wasteDetail)
      return task()(query, decision)
    },
  },
  { applies: flag('spStatement'), ...billPassed, send: bill(purSpBillInfoApproveWorkFlow, 'billId') },
  { applies: flag('maStatement'), ...billPassed, send: bill(purMaBillInfoApproveWorkFlow, 'billId') },
  { applies: flag('maPurchase'), ...billPassed, send: bill(purMaPurchasInfoApproveWorkFlow, 'purchaseId') },
  { applies: flag('spPurchase'), ...billPassed, send: bill(purSpPurchasInfoApproveWorkFlow, 'purchaseId') },
  { applies: flag('schedule'), ...billPassed, send: task() },
  { applies: flag('ismSe'), ...billPassed, send: task() },
  {
    applies: flag('ismSeCir'),
    ...billPassed,
    send: ({ id = '' }, { approved, auditMind }) => {
      const review = approved ? txFileOperationInfoReviewPass : txFileOperationInfoReviewNotPass
      return review(formBody({ id, message: auditMind }))
    },
  },
  { applies: (query) => flag('navigation')(query) || !!query.spareApply, ...billPassed, send: task(false) },
  { applies: flag('naviParity'), ...billPassed, send: bill(purMapParityInfoApproveWorkFlow, 'enquiryId') },
  { applies: flag('naviPurchase'), ...billPassed, send: bill(purMapPurchasInfoApproveWorkFlow, 'purchaseId') },
  { applies: flag('naviStatement'), ...billPassed, send: bill(purMapBillInfoApproveWorkFlow, 'billId') },
  { applies: flag('costPayment'), ...billPassed, send: task() },
  {
    applies: flag('serviceProvider'),
    ...billPassed,
    send: ({ servicerId }, { approved, auditMind }) =>
      servicerMerchantInfoApproveServicerMerchant({
        auditMind,
        isApprove: approved ? 1 : 2,
        merchantInfo: { servicerId },
      }),
  },
  // Everything else, price comparisons of spare parts and materials included, is a task of its own.
  { applies: () => true, emptyOpinion: 'dispatch.common.auditPass', send: task() },
]

export const kindOf = (query: ApprovalQuery, approves: boolean): ApprovalKind =>
  approvalKinds.find(({ applies }) => applies(query, approves))!
