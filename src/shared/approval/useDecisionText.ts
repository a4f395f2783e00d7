import { computed, reactive, useTemplateRef } from 'vue'
import type { FieldInstance } from 'vant'
import { t } from '@/lang'
import { useUnsavedInput } from '@/shared/forms/useUnsavedInput'

/**
 * What the user types for a decision: an opinion, or the reason without which nothing is returned. The template's text
 * field has the ref "field".
 */
export function useDecisionText(isReturn: () => boolean) {
  /** One text for each decision, so that a reason for a return is never sent as the opinion of an approval. */
  const texts = reactive({ approval: '', return: '' })
  useUnsavedInput(() => !!texts.return || !['', t('common.ApprovedTrue')].includes(texts.approval))

  const decision = () => (isReturn() ? 'return' : 'approval')
  const text = computed({
    get: () => texts[decision()],
    set: (typed) => void (texts[decision()] = typed),
  })

  const field = useTemplateRef<FieldInstance>('field')
  return {
    text,
    lacksReason: computed(() => isReturn() && !text.value),
    /** Opens the keyboard for a reason; an opinion may stay empty. */
    focusReason: () => void (isReturn() && field.value?.focus()),
  }
}
