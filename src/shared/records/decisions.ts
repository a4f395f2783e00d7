import { defineComponent, h, type Component } from 'vue'
import { useRouter } from 'vue-router'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import { openScreen } from '@/router/navigation'
import DecisionButtons from '@/shared/approval/DecisionButtons.vue'
import type { ApprovalQuery } from '@/shared/approval/kinds'

/** Other words for the two buttons. */
export interface DecisionWords {
  approveLabel?: MessageKey
  returnLabel?: MessageKey
}

/**
 * Two buttons that open the approval and the return screen. These get the record's task, and beside it what names
 * the kind of the decision and its ids.
 */
export const onApprovalScreens = (kind: (record: Data) => ApprovalQuery = () => ({}), words: DecisionWords = {}): Component =>
  defineComponent({
    props: { record: { type: Object, required: true }, about: String },
    setup(props) {
      const router = useRouter()
      const open = (name: 'AuditOpinion' | 'ReturnReason') =>
        openScreen(router, {
          name,
          query: { taskId: props.record.taskId, ...kind(props.record) },
          handOver: { about: props.about },
        })
      return () =>
        h(DecisionButtons, {
          taskId: props.record.taskId,
          ...words,
          onApprove: () => open('AuditOpinion'),
          onReturn: () => open('ReturnReason'),
        })
    },
  })

/** For records on which nobody decides here, though a task comes with them. */
export const onlyRead: Component = () => null
