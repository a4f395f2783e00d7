import { h } from 'vue'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import FileLink from './FileLink.vue'

/** On a card: the number of attachments behind their icon, which can be tapped by itself. */
export const fileLink =
  (label?: MessageKey, field = 'appendixIds', counted?: string) =>
  ({ record }: { record: Data }) =>
    h(FileLink, { record, field, label, counted })
