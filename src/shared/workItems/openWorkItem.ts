/*
 * Finds the screen that belongs to a task or message and opens it. `linkOf` chooses one link from
 * the table for the item's business type, and `targetOf` turns it into a route name and query.
 * Opening an item and asking whether it can be opened both take this path, so they agree on the
 * link.
 */
import type { Router } from 'vue-router'
import { messageMarkViewed, type TaskMessage } from '@/api/tasks'
import { t } from '@/lang'
import { openScreen, type Target } from '@/router/navigation'
import { readRecord } from '@/utils/deviceStore'
import { toast } from '@/utils/dialogs'
import { areasWithoutProviders, links, newProvider, type ItemList, type Link } from './links'

/** The customer whose users can't open passage plans from their tasks. */
const firmWithoutPassagePlanning = 'plvd'

/**
 * The provider link is put first, so it wins over the area's own links unless the area is
 * excluded. Messages accept only links meant for them, while home and tasks fall back to the first
 * match even if it belongs to the other list.
 */
export function linkOf({ businessType, businessCode, businessId }: TaskMessage, list: ItemList): Link | undefined {
  const general = areasWithoutProviders.includes(businessType) ? [] : [newProvider]
  const matching = [...general, ...(links[businessType] ?? [])].filter(({ matches }) => matches(String(businessCode ?? ''), list, businessId))
  if (list === 'messages') return matching.find(({ inMessages }) => inMessages)
  return matching.find((link) => !link.list || link.list === list) ?? matching[0]
}

/**
 * A link may match and still have no screen, in which case the item opens nothing.
 */
export const targetOf = ({ opens, query }: Link, { businessId }: TaskMessage): Target | undefined =>
  opens && { name: opens, query: query(businessId) }

/** Whether a tap on the item opens a screen. */
export function opensScreen(item: TaskMessage, list: ItemList): boolean {
  const link = linkOf(item, list)
  return !!link && !!targetOf(link, item)
}

export function openWorkItem(router: Router, item: TaskMessage, list: ItemList): void {
  const firm = readRecord<{ companyName?: string }>('loginInfo')?.companyName
  if (list !== 'messages' && item.businessType === 'MONITOR' && firm === firmWithoutPassagePlanning) {
    return toast(t('task.invalid'), 1000)
  }
  const link = linkOf(item, list)
  const target = link && targetOf(link, item)
  if (!target) return
  // Open the record even if the message can't be marked.
  if (list === 'messages' && link.inMessages === 'marked') void messageMarkViewed({ id: item.id }).catch(() => {})
  void openScreen(router, target)
}
