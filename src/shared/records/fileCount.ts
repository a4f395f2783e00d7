import { h } from 'vue'
import { Icon as VanIcon } from 'vant'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { attachmentCount } from './values'

/** On a card: how many attachments a record has, behind their icon; none shows 0. */
export const fileCount =
  (label?: MessageKey, field = 'appendixIds') =>
  ({ record }: { record: Data }) => [
    label ? `${t(label)}: ` : '',
    h(VanIcon, { name: 'description-o', role: 'img', 'aria-label': t('wb.common.file') }),
    ` ${attachmentCount(field)(record)}`,
  ]
