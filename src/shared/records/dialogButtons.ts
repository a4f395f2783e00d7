import { h, type Component } from 'vue'
import type { Data } from '@/api/call'
import { workflowHandle } from '@/api/shared'
import type { MessageKey } from '@/lang'
import DecisionDialog from '@/shared/approval/DecisionDialog.vue'
import type { Decision } from '@/shared/approval/approvalMethods'
import type { ApiResponse } from '@/utils/request'
import type { ApprovalButtonsProps } from './recordDetail'

interface DialogOptions {
  approveLabel?: MessageKey
  /** Sends the decision; by default for the record's task. */
  decide?: (record: Data, decision: Decision) => Promise<ApiResponse>
  /** By default, the text is still there when the dialog opens again. */
  clearOnCancel?: boolean
}

const decideTask = ({ taskId }: Data, { approved, auditMind }: Decision) =>
  workflowHandle({ taskId, needReapply: !approved, auditMind, approved, baseUrl: '' })

/** Approve and return buttons that open a dialog on the record's screen. */
export const dialogButtons =
  ({ decide = decideTask, ...dialog }: DialogOptions = {}): Component =>
  ({ record, subject }: ApprovalButtonsProps) =>
    h(DecisionDialog, { taskId: record.taskId, subject, decide: (decision: Decision) => decide(record, decision), ...dialog })
