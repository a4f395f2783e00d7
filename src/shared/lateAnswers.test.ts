/*
 * Checks that overlapping requests can't leave outdated data on the screen. Each asker connects a
 * composable or component to a `subject` and returns a getter for the names it shows. The test
 * changes the subject while the first request is still open, then answers the second request
 * before the first.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { h, ref, watch, type Ref } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test, vi } from 'vitest'
import type { Call, Data } from '@/api/call'
import * as files from '@/api/files'
import { writeRecord } from '@/utils/deviceStore'
import { useChartData } from './charts/useChartData'
import { useFileList } from './files/useFileList'
import AssociatedNo from './frame/AssociatedNo.vue'
import { optionsOf } from './lists/filters'
import { useOptions } from './lists/useOptions'
import RelatedBills from './records/RelatedBills.vue'

beforeEach(() => writeRecord('isOnline', true))

/**
 * Takes the place of a request. Its promise stays open until the test resolves it, and the answer
 * is the subject itself, so a shown name tells which request it came from.
 */
type Find = (about: string) => Promise<string>

/** What asks again when its subject changes, and the names that it shows then. */
const askers: Record<string, (subject: Ref<string>, find: Find) => () => unknown[] | undefined> = {
  'a chart'(subject, find) {
    const { data, load } = useChartData(async () => ({ names: [await find(subject.value)], series: [] }))
    // The watcher doesn't run at once, so the request for 'first' has to come from `useChartData`
    // itself.
    watch(subject, load)
    return () => data.value?.names as string[]
  },
  'a filter'(subject, find) {
    const options = optionsOf('vesselId', async (ship) => [{ text: await find(ship), value: '' }])
    const offered = useOptions(options, () => ({ vesselId: subject.value }))
    return () => offered.data?.map(({ text }) => text)
  },
  'the related bills'(subject, find) {
    const call: Call = async (query) => ({ data: [{ billNo: await find((query as Data).id) }] })
    const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: {} }] })
    // The render function reads `subject.value`, so a new subject gives the mounted component a
    // new record instead of mounting another one.
    const bill = mount(() => h(RelatedBills, { record: { id: subject.value }, related: { call, screens: {} } }), { global: { plugins: [router] } })
    return () => bill.findComponent(AssociatedNo).props('option')?.map(({ billNo }) => billNo)
  },
  'the files of a record'(subject, find) {
    // The composable takes no request function as a parameter, so the export of the module is
    // replaced.
    vi.spyOn(files, 'getFileList').mockImplementation(async (query) => {
      const appendixName = await find((query as { appendixIds: string }).appendixIds)
      return { data: [{ appendixName } as files.StoredFile] }
    })
    const list = useFileList(() => subject.value)
    return () => list.data?.map(({ appendixName }) => appendixName)
  },
}

test.each(Object.keys(askers))('%s: a late answer never takes the place of the latest', async (name) => {
  const subject = ref('first')
  const answers: Record<string, () => void> = {}
  const shown = askers[name]!(subject, (about) => new Promise((resolve) => (answers[about] = () => resolve(about))))
  // Lets the first request start. Without this wait, the subject could change before anything had
  // asked for 'first', and there would be no late answer to test.
  await flushPromises()
  subject.value = 'second'
  await flushPromises()
  // The reverse of the order of asking: code that shows whatever arrives last would end with
  // 'first'.
  for (const about of ['second', 'first']) {
    answers[about]!()
    await flushPromises()
  }
  expect(shown()).toEqual(['second'])
})
