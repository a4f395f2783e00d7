import type { Router } from 'vue-router'
import { messageMarkViewed, type TaskMessage } from '@/api/tasks'
import { t } from '@/lang'
import { openScreen, type Target } from '@/router/navigation'
import { readRecord } from '@/utils/deviceStore'
import { toast } from '@/utils/dialogs'
import { areasWithoutProviders, homeLinkTable, newProvider, taskLinkTable, type Link } from './linkTables'

export type ItemList = 'home' | 'messages' | 'tasks'

/** The customer firm whose passage planning is closed to the task list. */
const firmWithoutPassagePlanning = 'plvd'

/** The link that an item follows from one of the lists. */
export function linkOf({ businessType, businessCode, businessId }: TaskMessage, list: ItemList): Link | undefined {
  const table = list === 'tasks' ? taskLinkTable : homeLinkTable
  const links = table[businessType] ?? []
  const first = areasWithoutProviders.includes(businessType) ? [] : [newProvider]
  return [...first, ...links].find(([covers, , , inMessages, onlyIn]) => {
    if (list === 'messages' && inMessages === 'absent') return false
    if (onlyIn && onlyIn !== list) return false
    return covers(businessCode ?? '', businessId)
  })
}

export function targetOf([, name, query]: Link, { businessId }: TaskMessage): Target | undefined {
  return name && { name, query: typeof query === 'string' ? { [query]: businessId } : query?.(businessId) }
}

/** Shows the record that an item is about; an item that leads nowhere does nothing. */
export function openWorkItem(router: Router, item: TaskMessage, list: ItemList): void {
  const firm = readRecord<{ companyName?: string }>('loginInfo')?.companyName
  if (list === 'tasks' && item.businessType === 'MONITOR' && firm === firmWithoutPassagePlanning) {
    return toast(t('task.invalid'), 1000)
  }
  const link = linkOf(item, list)
  const target = link && targetOf(link, item)
  if (!target) return
  // The record opens whether or not the mark arrives.
  if (list === 'messages' && link[3] === 'marked') void messageMarkViewed({ id: item.id }).catch(() => {})
  void openScreen(router, target)
}
