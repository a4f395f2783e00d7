import { h } from 'vue'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import FileLink from './FileLink.vue'

/** Part of a card: an icon with the number of attachments, which opens them. */
export const fileLink =
  (label?: MessageKey, field = 'appendixIds', counted?: string) =>
  ({ record }: { record: Data }) =>
    h(FileLink, { record, field, label, counted })
