/*
 * Mounts a choice field whose choices fail to load twice, and follows the user from the failure
 * message through the retry button to the loaded choice. The steps depend on each other, as each
 * uses up one of the prepared answers.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { t } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import ChoiceField from './ChoiceField.vue'
import { choicesFrom } from '@/shared/forms/choicesFrom'

test('choices that failed to load are loaded again when the user opens the field or tries again', async () => {
  // Stored before the first request, so that the whole test runs with the device marked as online.
  writeRecord('isOnline', true)
  // The answer for all calls after the failures that the next line queues.
  const request = vi.fn().mockResolvedValue({ data: [{ name: '海鸿' }] })
  // Answers queued with `Once` come first, so calls 1 and 2 fail and call 3 succeeds.
  for (const _ of [1, 2]) request.mockRejectedValueOnce(new Error('502'))
  const choices = choicesFrom(request, { text: ({ name }) => name, writes: ({ name }) => ({ vesselName: name }) })
  await flushPromises()
  const field = mount(ChoiceField, { props: { label: 'common.status', choices } })
  // Searches the document because the sheet isn't rendered inside the mounted field, and searches
  // again on each call because its content changes.
  const sheet = () => document.querySelector('.van-action-sheet__content')!
  await field.get('input').trigger('click')
  await flushPromises()
  // `textContent` joins the message and the button's label without a space. The exact match also
  // shows that no choice is listed.
  expect(sheet().textContent).toBe(t('wb.common.failedText') + t('button.retry'))
  sheet().querySelector<HTMLElement>('button')!.click()
  await flushPromises()
  await field.get('input').trigger('click')
  // Three calls are the two failures and the one success, so opening the field with loaded choices
  // asks for nothing more.
  expect([sheet().textContent, request.mock.calls.length]).toEqual(['海鸿', 3])
})
