import { h, type Component } from 'vue'
import type { Data } from '@/api/call'
import { workflowHandle } from '@/api/shared'
import type { MessageKey } from '@/lang'
import DecisionDialog from '@/shared/approval/DecisionDialog.vue'
import type { Decision } from '@/shared/approval/approvalMethods'
import type { ApiResponse } from '@/utils/request'
import type { ApprovalButtonsProps } from './recordDetail'

interface DialogOnRecord {
  approveLabel?: MessageKey
  /** What is sent; by default the decision of the record's task. */
  decide?: (record: Data, decision: Decision) => Promise<ApiResponse>
  /** Otherwise what was typed is there again when the dialog is opened once more. */
  clearOnCancel?: boolean
}

const decideTask = ({ taskId }: Data, { approved, auditMind }: Decision) =>
  workflowHandle({ taskId, needReapply: !approved, auditMind, approved, baseUrl: '' })

/** Two buttons and a dialog on the record itself. */
export const dialogButtons =
  ({ decide = decideTask, ...dialog }: DialogOnRecord = {}): Component =>
  ({ record, about }: ApprovalButtonsProps) =>
    h(DecisionDialog, { taskId: record.taskId, about, decide: (decision: Decision) => decide(record, decision), ...dialog })
