/*
 * Drives useHistory with requests that the test settles by hand, in an order of its choice. The
 * first load starts at once, so request 0 belongs to id 1 and request 1 to id 2.
 */
import { flushPromises } from '@vue/test-utils'
import { ref } from 'vue'
import { expect, test } from 'vitest'
import type { AuditEntry } from './histories'
import { useHistory } from './useHistory'

test("never shows another record's history, and keeps the rows after a failed reload", async () => {
  const id = ref('1')
  const requests: { resolve: (rows: AuditEntry[]) => void; reject: () => void }[] = []
  const history = useHistory(
    () => new Promise((resolve, reject) => requests.push({ resolve, reject })),
    () => id.value,
  )
  const step = (dealMsg: string): AuditEntry[] => [{ auditStatus: '1', dealMsg }]

  id.value = '2'
  await flushPromises()
  // The newer request is answered first; the late answer for id 1 must not replace its rows.
  requests[1]!.resolve(step('of the second'))
  requests[0]!.resolve(step('of the first'))
  await flushPromises()
  expect(history).toMatchObject({ data: step('of the second'), loading: false })

  void history.load()
  requests[2]!.reject()
  await flushPromises()
  expect(history).toMatchObject({ data: step('of the second'), loading: false })

  // Unlike `load` alone, a new id resets the rows first.
  id.value = '3'
  await flushPromises()
  expect(history).toMatchObject({ data: undefined, loading: true })
})
