/*
 * Mounts `RecordCard` with one shared card definition and compares the rendered texts, for a
 * filled record and for one with gaps. Separate tests cover the type of a label and what makes the
 * title a link.
 */
import { mount } from '@vue/test-utils'
import { beforeAll, expect, expectTypeOf, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import type { Card } from './card'
import { fileCount } from './fileCount'
import { beside, type Line } from './lines'
import RecordCard from './RecordCard.vue'

// An empty router is enough until a tap is followed: only then does `useTapNavigation` read
// `currentRoute`.
vi.mock('vue-router', () => ({ useRouter: () => ({}) }))

beforeAll(async () => {
  setLanguage('en')
})

const card: Card = {
  title: 'vesselName',
  lines: [
    ['dispatch.common.voyageUnit', 'voyage'],
    beside(['business.common.loadPort', 'portLoading'], fileCount()),
    fileCount('wb.common.file'),
  ],
  status: 'statusName',
}

test('a misspelt label does not compile', () => {
  // Only the type checker evaluates this; at run time `expectTypeOf` does nothing.
  expectTypeOf<['business.common.loadPrt', 'portLoading']>().not.toExtend<Line>()
})

// The voyage 0 becomes "--", because `valueOf` treats a falsy field as absent, while a file count
// of 0 stays "0".
test.each([
  [
    'a record',
    { vesselName: 'Ocean Pearl', voyage: '2612', portLoading: 'Dalian', appendixIds: 'F1,F2,F3', statusName: 'Approved' },
    ['Ocean Pearl', 'Voyage: 2612', 'Loading port: Dalian', '3', 'Attachments： 3', 'Status：Approved'],
  ],
  ['a record with gaps', { voyage: 0 }, ['--', 'Voyage: --', 'Loading port: --', '0', 'Attachments： 0', 'Status：--']],
])('a card shows %s', (_, record, texts) => {
  // `p > span` takes only the outer span of a cell, so a highlighted value inside it isn't listed
  // twice.
  const shown = mount(RecordCard, { props: { record, card } }).findAll('h3, p > span, footer > span')
  expect(shown.map((part) => part.text().replace(/\s+/g, ' '))).toEqual(texts)
})

test('a card has the role of a link only if a tap opens something', async () => {
  const record = { vesselName: 'Ocean Pearl', voyage: '2612' }
  const onOpen = vi.fn()
  expect(mount(RecordCard, { props: { record, card } }).find('[tabindex]').exists()).toBe(false)

  const link = mount(RecordCard, { props: { record, card, onOpen } }).get('[role=link][tabindex="0"]')
  expect(link.text()).toBe('Ocean Pearl')
  await link.trigger('click')
  expect(onOpen).toHaveBeenCalledExactlyOnceWith(record)
})
