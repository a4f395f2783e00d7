import type { Router } from 'vue-router'
import { isOpenedHere } from './navigation'
import type { RouteName } from './table'

/** These screens change a record, but don't show it. */
const screensWithoutRecord: readonly unknown[] = ['AuditOpinion', 'ReturnReason', 'CertCheckAdd'] satisfies RouteName[]

/**
 * Opens these screens only from the record or from a list with its buttons. Otherwise a link on another site could
 * make a user approve a record that they have never seen. A jump in the history from such a screen to the same one for
 * another record opens Home too, because vue-router would reuse the component, which would then change the first
 * record.
 */
export function guardUnseenRecords(router: Router): void {
  router.beforeEach(({ name, fullPath }, from) => {
    if (!screensWithoutRecord.includes(name) || (isOpenedHere(fullPath) && from.name !== name)) return true
    return { path: '/home', replace: true }
  })
}
