import type { Router } from 'vue-router'
import { isOpenedHere } from './navigation'
import type { RouteName } from './table'

/** These screens change a record without showing it. */
const screens: readonly unknown[] = ['AuditOpinion', 'ReturnReason', 'CertCheckAdd'] satisfies RouteName[]

/**
 * Opens such a screen only for a user who comes from the record, or from a list with its buttons. Otherwise a link on
 * another site could have a record approved that the user has never seen.
 */
export function guardUnseenRecords(router: Router): void {
  router.beforeEach(({ name, fullPath }) =>
    !screens.includes(name) || isOpenedHere(fullPath) ? true : { path: '/home', replace: true },
  )
}
