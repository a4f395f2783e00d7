import { defineComponent, h, type Component } from 'vue'
import { useRouter } from 'vue-router'
import type { MessageKey } from '@/lang'
import { openScreen } from '@/router/navigation'
import DecisionButtons from '@/shared/approval/DecisionButtons.vue'
import { byTask, toDecision, type DecisionScreen, type ApprovalMethod } from '@/shared/approval/approvalMethods'

/** Two buttons that open the approval and the return screen. */
export const screenButtons = (way: ApprovalMethod = byTask, approveLabel?: MessageKey): Component =>
  defineComponent({
    props: { record: { type: Object, required: true }, about: String },
    setup(props) {
      const router = useRouter()
      const open = (name: DecisionScreen) =>
        openScreen(router, toDecision(name, way, props.record, props.about))
      return () =>
        h(DecisionButtons, {
          taskId: props.record.taskId,
          approveLabel,
          onApprove: () => open('AuditOpinion'),
          onReturn: () => open('ReturnReason'),
        })
    },
  })

/** For records on which nobody decides here, though a task comes with them. */
export const noButtons: Component = () => null

/** For records that are shown and nothing else: nobody decides on them here, and none tells what was done to it. */
export const readOnly = { histories: {}, approvalButtons: noButtons }
