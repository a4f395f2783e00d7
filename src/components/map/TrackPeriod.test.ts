/*
 * Checks that the period of a track moves along with the clock past midnight until the user
 * chooses a beginning; from then on, both ends stay as they were.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { watchDate } from '@/utils/today'
import MomentField from './MomentField.vue'
import TrackPeriod from './TrackPeriod.vue'

enableAutoUnmount(afterEach)
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31, 23) }))
afterEach(() => void vi.useRealTimers())

const inSeconds = (date: Date) => date.getTime() / 1000
const newYear = new Date(2027, 0, 1, 1)

// Untouched, the period covers the seven days up to 01:00 on 1 January. With a chosen beginning,
// it still ends at 23:00, when the component was mounted.
test.each([
  ['ends now', undefined, [new Date(2026, 11, 25, 1), newYear]],
  ['is still the one that the user has chosen', new Date(2026, 11, 1), [new Date(2026, 11, 1), new Date(2026, 11, 31, 23)]],
])('after midnight, the period of a track %s', async (_, begin, period) => {
  watchDate()
  // The previous test has ended with the date of the next day.
  window.dispatchEvent(new Event('focus'))
  const track = mount(TrackPeriod)
  await track.get('button').trigger('click')
  // `findComponent` returns the first match, which is the field for the beginning.
  if (begin) track.findComponent(MomentField).vm.$emit('update:modelValue', begin)
  vi.setSystemTime(newYear)
  window.dispatchEvent(new Event('focus'))
  await flushPromises()
  await track.findAll('.van-button').at(-1)!.trigger('click')
  expect(track.emitted('query')).toEqual([period.map(inSeconds)])
})
