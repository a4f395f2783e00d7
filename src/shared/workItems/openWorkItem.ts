import type { Router } from 'vue-router'
import { messageMarkViewed, type TaskMessage } from '@/api/tasks'
import { t } from '@/lang'
import { openScreen, type Target } from '@/router/navigation'
import { readRecord } from '@/utils/deviceStore'
import { toast } from '@/utils/dialogs'
import { areasWithoutProviders, links, newProvider, type ItemList, type Link } from './links'

/** The customer firm whose passage planning is closed to its work lists. */
const firmWithoutPassagePlanning = 'plvd'

/** The link that an item follows from one of the lists. */
export function linkOf({ businessType, businessCode, businessId }: TaskMessage, list: ItemList): Link | undefined {
  const first = areasWithoutProviders.includes(businessType) ? [] : [newProvider]
  const covering = [...first, ...(links[businessType] ?? [])].filter(({ covers }) => covers(String(businessCode ?? ''), list, businessId))
  if (list === 'messages') return covering.find(({ inMessages }) => inMessages)
  return covering.find(({ of }) => !of || of === list) ?? covering[0]
}

export const targetOf = ({ opens, query }: Link, { businessId }: TaskMessage): Target | undefined =>
  opens && { name: opens, query: query(businessId) }

/** Whether there is a record to show. */
export function leadsOn(item: TaskMessage, list: ItemList): boolean {
  const link = linkOf(item, list)
  return !!link && !!targetOf(link, item)
}

/** Shows the record that an item is about; an item that leads nowhere does nothing. */
export function openWorkItem(router: Router, item: TaskMessage, list: ItemList): void {
  const firm = readRecord<{ companyName?: string }>('loginInfo')?.companyName
  if (list !== 'messages' && item.businessType === 'MONITOR' && firm === firmWithoutPassagePlanning) {
    return toast(t('task.invalid'), 1000)
  }
  const link = linkOf(item, list)
  const target = link && targetOf(link, item)
  if (!target) return
  // The record opens whether or not the mark arrives.
  if (list === 'messages' && link.inMessages === 'marked') void messageMarkViewed({ id: item.id }).catch(() => {})
  void openScreen(router, target)
}
