import type { Router } from 'vue-router'
import { isOpenedHere } from './navigation'
import type { RouteName } from './table'

/** These screens change a record without showing it. */
const screens: readonly unknown[] = ['AuditOpinion', 'ReturnReason', 'CertCheckAdd'] satisfies RouteName[]

/**
 * Opens such a screen only for a user who comes from the record, or from a list with its buttons. Otherwise a link on
 * another site could have a record approved that the user has never seen. A jump in the history from one such screen to
 * the next leads home as well: the router would reuse the screen, which would then change the former record.
 */
export function guardUnseenRecords(router: Router): void {
  router.beforeEach(({ name, fullPath }, from) =>
    !screens.includes(name) || (isOpenedHere(fullPath) && from.name !== name) ? true : { path: '/home', replace: true },
  )
}
