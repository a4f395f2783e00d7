/*
 * Checks that `choicesFrom` recovers from failed requests, with a mounted field as its user: two
 * requests fail, the third delivers, and later openings reuse the result.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { t } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import ChoiceField from './ChoiceField.vue'
import { choicesFrom } from './choicesFrom'

test('choices that got lost are asked for again when the user wants to choose, who sees that they are missing', async () => {
  writeRecord('isOnline', true)
  const lost = new Error('502')
  // Calls 1 and 2 use up the queued failures; from call 3 on, the answer has one row.
  const ask = vi.fn().mockRejectedValueOnce(lost).mockRejectedValueOnce(lost).mockResolvedValue({ data: [{ name: '海鸿' }] })
  // Makes the first request at once, before any field exists.
  const choices = choicesFrom(ask, { text: ({ name }) => name, writes: ({ name }) => ({ vesselName: name }) })
  // Lets that request fail completely. While it is pending, `ensure` returns without asking, so a
  // click now would not cause the second request.
  await flushPromises()
  const field = mount(ChoiceField, { props: { label: 'common.status', choices } })
  const sheet = () => document.querySelector('.van-action-sheet__content')!
  await field.get('input').trigger('click')
  await flushPromises()
  // After the second failure the list is still empty, so the sheet has a message and a button
  // instead of choices.
  expect(sheet().textContent).toBe(t('wb.common.failedText') + t('button.retry'))
  sheet().querySelector<HTMLElement>('button')!.click()
  await flushPromises()
  await field.get('input').trigger('click')
  // The calls are the one at creation, the one on opening and the one on retrying. The last click
  // adds none, because `ensure` returns as soon as the list has an entry.
  expect([sheet().textContent, ask.mock.calls.length]).toEqual(['海鸿', 3])
})
