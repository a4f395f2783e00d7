import { h } from 'vue'
import { Icon as VanIcon } from 'vant'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { numberOfFiles } from './values'

interface CountOptions {
  /** The field with the number, if the record has one. */
  counted?: string
  colon?: string
}

/** Part of a card: an icon with the number of attachments. */
export const fileCount =
  (label?: MessageKey, field = 'appendixIds', { counted, colon = '：' }: CountOptions = {}) =>
  ({ record }: { record: Data }) => [
    label ? `${t(label)}${colon}` : '',
    h(VanIcon, { name: 'description-o', role: 'img', 'aria-label': t('wb.common.file') }),
    ` ${numberOfFiles(field, counted)(record)}`,
  ]
