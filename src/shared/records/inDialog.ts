import { h, type Component } from 'vue'
import type { Data } from '@/api/call'
import { workflowHandle } from '@/api/shared'
import DecisionDialog from '@/shared/approval/DecisionDialog.vue'
import type { Decision } from '@/shared/approval/kinds'
import type { ApiResponse } from '@/utils/request'
import type { DecisionWords } from './decisions'

const decideTask = ({ taskId }: Data, { approved, auditMind }: Decision) =>
  workflowHandle({ taskId, needReapply: !approved, auditMind, approved, baseUrl: '' })

/** Two buttons and a dialog on the record itself; what is sent is by default the decision of its task. */
export const inDialog =
  (decide: (record: Data, decision: Decision) => Promise<ApiResponse> = decideTask, words: DecisionWords = {}): Component =>
  ({ record }: { record: Data }) =>
    h(DecisionDialog, { taskId: record.taskId, decide: (decision: Decision) => decide(record, decision), ...words })
