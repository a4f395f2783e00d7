import { flushPromises } from '@vue/test-utils'
import { ref } from 'vue'
import { expect, test } from 'vitest'
import type { AuditEntry } from './histories'
import { useHistory } from './useHistory'

test("a record's history never shows that of another one, and survives a failure", async () => {
  const id = ref('1')
  const answers: { give: (rows: AuditEntry[]) => void; fail: () => void }[] = []
  const history = useHistory(
    () => new Promise((give, fail) => answers.push({ give, fail })),
    () => id.value,
  )
  const step = (dealMsg: string): AuditEntry[] => [{ auditStatus: '1', dealMsg }]

  id.value = '2'
  await flushPromises()
  answers[1]!.give(step('of the second'))
  answers[0]!.give(step('of the first'))
  await flushPromises()
  expect(history).toMatchObject({ data: step('of the second'), loading: false })

  void history.load()
  answers[2]!.fail()
  await flushPromises()
  expect(history).toMatchObject({ data: step('of the second'), loading: false })

  id.value = '3'
  await flushPromises()
  expect(history).toMatchObject({ data: undefined, loading: true })
})
