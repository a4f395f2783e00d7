/*
 * Holds back two requests for the same display and lets them finish in the wrong order. A loader
 * ties one composable or component to a `subject` and gives back a function that reads the
 * displayed names. The shared test then works for charts, filters, related bills and files alike,
 * since it needs just that function and control over `fetch`.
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
 * Resolves with the subject it was given, at the moment the test picks, which makes each response
 * recognisable in the result.
 */
type Fetch = (subject: string) => Promise<string>

/** Loads data for a subject again when the subject changes, and returns the shown names. */
const loaders: Record<string, (subject: Ref<string>, fetch: Fetch) => () => unknown[] | undefined> = {
  'a chart'(subject, fetch) {
    const { data, load } = useChartData(async () => ({ names: [await fetch(subject.value)], series: [] }))
    watch(subject, load)
    return () => data.value?.names as string[]
  },
  'a filter'(subject, fetch) {
    // `optionsOf` passes the value of the named field to the function, so a change of `vesselId`
    // in the query below leads to a new request.
    const options = optionsOf('vesselId', async (ship) => [{ text: await fetch(ship), value: '' }])
    const offered = useOptions(options, () => ({ vesselId: subject.value }))
    return () => offered.data?.map(({ text }) => text)
  },
  'the related bills'(subject, fetch) {
    const call: Call = async (query) => ({ data: [{ billNo: await fetch((query as Data).id) }] })
    const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: {} }] })
    // `id` travels from the record into the query of `call`, where `fetch` receives it as the
    // subject.
    const bill = mount(() => h(RelatedBills, { record: { id: subject.value }, related: { call, screens: {} } }), { global: { plugins: [router] } })
    return () => bill.findComponent(AssociatedNo).props('option')?.map(({ billNo }) => billNo)
  },
  'the files of a record'(subject, fetch) {
    vi.spyOn(files, 'getFileList').mockImplementation(async (query) => {
      const appendixName = await fetch((query as { appendixIds: string }).appendixIds)
      return { data: [{ appendixName } as files.StoredFile] }
    })
    // Passed as a getter, so that the composable can notice a change; a plain string would stay
    // 'first'.
    const list = useFileList(() => subject.value)
    return () => list.data?.map(({ appendixName }) => appendixName)
  },
}

test.each(Object.keys(loaders))('%s: a late response never replaces the latest', async (name) => {
  const subject = ref('first')
  const responses: Record<string, () => void> = {}
  // The inner `name` is a subject, 'first' or 'second', and hides the outer one, which is the key
  // of the loader.
  const shown = loaders[name]!(subject, (name) => new Promise((resolve) => (responses[name] = () => resolve(name))))
  await flushPromises()
  subject.value = 'second'
  await flushPromises()
  for (const name of ['second', 'first']) {
    // Throws if no request was made for this subject, so the test also fails when a loader doesn't
    // load again.
    responses[name]!()
    await flushPromises()
  }
  expect(shown()).toEqual(['second'])
})
