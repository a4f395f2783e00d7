import type { Router } from 'vue-router'
import { isOpenedHere } from './navigation'
import type { RouteName } from './table'

/** These screens change a record, but don't show it. */
const screensWithoutRecord: readonly unknown[] = ['AuditOpinion', 'ReturnReason', 'CertCheckAdd'] satisfies RouteName[]

/**
 * Opens these screens only from the record or from a list with its buttons. Otherwise a link on another site could
 * make a user approve a record that they have never seen.
 */
export function guardUnseenRecords(router: Router): void {
  router.beforeEach(({ name, fullPath }) => {
    if (!screensWithoutRecord.includes(name) || isOpenedHere(fullPath)) return true
    return { path: '/home', replace: true }
  })
}
