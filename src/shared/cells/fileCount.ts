import { h } from 'vue'
import { Icon as VanIcon } from 'vant'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { numberOfFiles } from './values'

interface CountOptions {
  /** The field that holds the number, where the record brings it. */
  counted?: string
  /** Stands behind the label. */
  colon?: string
}

/** On a card: how many attachments a record has, behind their icon; none shows 0. */
export const fileCount =
  (label?: MessageKey, field = 'appendixIds', { counted, colon = '：' }: CountOptions = {}) =>
  ({ record }: { record: Data }) => [
    label ? `${t(label)}${colon}` : '',
    h(VanIcon, { name: 'description-o', role: 'img', 'aria-label': t('wb.common.file') }),
    ` ${numberOfFiles(field, counted)(record)}`,
  ]
