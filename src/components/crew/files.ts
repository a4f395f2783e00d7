import type { MessageKey } from '@/lang'
import { fileLink } from '@/shared/cells/fileLink'

/** On a card: the attachments of a crew record, which brings their number beside their ids. */
export const files = (label: MessageKey, ids: string, counted: string) => fileLink(label, ids, { counted, colon: '：' })
