import { defineComponent, h, type Component } from 'vue'
import { useRouter } from 'vue-router'
import type { MessageKey } from '@/lang'
import { openScreen } from '@/router/navigation'
import DecisionButtons from '@/shared/approval/DecisionButtons.vue'
import { byTask, toDecision, type DecisionScreen, type ApprovalMethod } from '@/shared/approval/approvalMethods'

/** Approve and return buttons that open the approval and return screens. */
export const screenButtons = (method: ApprovalMethod = byTask, approveLabel?: MessageKey): Component =>
  defineComponent({
    props: { record: { type: Object, required: true }, subject: String },
    setup(props) {
      const router = useRouter()
      const open = (name: DecisionScreen) =>
        openScreen(router, toDecision(name, method, props.record, props.subject))
      return () =>
        h(DecisionButtons, {
          taskId: props.record.taskId,
          approveLabel,
          onApprove: () => open('AuditOpinion'),
          onReturn: () => open('ReturnReason'),
        })
    },
  })

/** For records that have a task but can't be decided on their screen. */
export const noButtons: Component = () => null

/** For records without approval buttons and histories. */
export const readOnly = { histories: {}, approvalButtons: noButtons }
