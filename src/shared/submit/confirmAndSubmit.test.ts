/*
 * Sends three actions in a row without answering them, to show that the block applies to one
 * record key and ends with the response.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { confirm } from '@/utils/dialogs'
import { confirmAndSubmit } from './confirmAndSubmit'
import type { RecordKey } from './pendingDecisions'

// The user agrees at once here; the other dialogs stay real.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), confirm: vi.fn(async () => true) }))

test('while an action on a record is pending, it is not sent again, but actions on other records are', async () => {
  const sent: string[] = []
  let respond = () => {}
  const receive = (id: RecordKey) =>
    confirmAndSubmit('systemModular.systemFunction.isSureReceive', id, {
      send: () => new Promise<void>((resolve) => (sent.push(id), (respond = resolve))),
    })
  for (const id of ['document 57', 'document 57', 'certificate 57'] as const) {
    void receive(id)
    await flushPromises()
  }
  // The second "document 57" is stopped before the question, hence two confirmations for three
  // attempts.
  expect([sent, vi.mocked(confirm).mock.calls.length]).toEqual([['document 57', 'certificate 57'], 2])
  // `respond` holds the latest resolver, so this answers "certificate 57" only.
  respond()
  await flushPromises()
  void receive('certificate 57')
  await flushPromises()
  expect(sent).toEqual(['document 57', 'certificate 57', 'certificate 57'])
})
