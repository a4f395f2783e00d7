/*
 * Checks that an open reply moves to the new date at midnight, but keeps a date that the user has
 * chosen and the opinion already written.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryHistory, createRouter } from 'vue-router'
import { apiClient } from '@/utils/request'
import { watchDate } from '@/utils/today'
import { useReply } from './reply'

enableAutoUnmount(afterEach)
// Only `Date` is faked, so timers and promises still run. Months count from 0: this is 23:00 on 31
// December 2026.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31, 23) }))
afterEach(() => void vi.useRealTimers())

test.each([
  [undefined, '2027-01-01'],
  ['2026-12-24', '2026-12-24'],
])('after midnight, a reply with the chosen date %s has the date %s', async (chosen, date) => {
  // The answer has no `data`, so no user name arrives to update the reply.
  vi.spyOn(apiClient, 'send').mockResolvedValue({ code: '200' })
  watchDate()
  // The previous test has ended with the date of the next day.
  window.dispatchEvent(new Event('focus'))
  let state!: ReturnType<typeof useReply>
  const setup = () => {
    state = useReply()
    return () => null
  }
  // `useReply` starts a watcher, so it runs in the setup of a mounted component.
  mount({ setup }, { global: { plugins: [createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: { setup } }] })] } })
  state.replyTo('7')
  state.reply.value.operateOpinion = 'Agreed'
  if (chosen) state.reply.value.operateDate = chosen

  vi.setSystemTime(new Date(2027, 0, 1, 1))
  window.dispatchEvent(new Event('focus'))
  await flushPromises()
  expect(state.reply.value).toMatchObject({ operateDate: date, operateOpinion: 'Agreed' })
})
