import { computed, reactive, useTemplateRef } from 'vue'
import type { FieldInstance } from 'vant'
import { t } from '@/lang'
import { useUnsavedInput } from '@/shared/forms/useUnsavedInput'

/**
 * The text that the user types: an optional opinion for an approval, or the required reason for a return.
 * The component's text field needs the ref "field".
 */
export function useDecisionText(isReturn: () => boolean) {
  /** Two separate texts, so that the reason for a return is never sent as the opinion of an approval. */
  const texts = reactive({ approval: '', return: '' })
  useUnsavedInput(() => !!texts.return || !['', t('common.ApprovedTrue')].includes(texts.approval))

  const decision = () => (isReturn() ? 'return' : 'approval')
  const text = computed({
    get: () => texts[decision()],
    set: (value) => void (texts[decision()] = value),
  })

  const field = useTemplateRef<FieldInstance>('field')
  return {
    text,
    lacksReason: computed(() => isReturn() && !text.value.trim()),
    clear: () => void Object.assign(texts, { approval: '', return: '' }),
    /** Opens the keyboard only for a reason, because an opinion is optional. */
    focusReason: () => void (isReturn() && field.value?.focus()),
  }
}
