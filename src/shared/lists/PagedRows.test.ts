/*
 * Mounts the list component on a real `usePagedList` state with a mocked page request, to check
 * how failed loads are retried and how often a pull reloads. Each test records the device as
 * online first, then loads through `reload` and drives the rendered controls.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { PullRefresh } from 'vant'
import { expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import PagedRows from './PagedRows.vue'
import { usePagedList } from './usePagedList'

test('a page that failed to load has a retry button below the loaded rows', async () => {
  writeRecord('isOnline', true)
  // The queued results are used up in call order: a failure, row 1, a failure, row 2. The total of
  // 2 leaves one row to load after page 1.
  const fetchPage = vi.fn().mockRejectedValueOnce(new Error('502')).mockResolvedValueOnce({ data: { records: [1], total: 2 } })
  fetchPage.mockRejectedValueOnce(new Error('502')).mockResolvedValueOnce({ data: { records: [2], total: 2 } })
  const list = usePagedList(fetchPage)
  const shown = mount(PagedRows, { props: { list }, slots: { default: ({ row }: { row: unknown }) => `row ${row}` } })
  const retry = async (button: string) => {
    await shown.get(button).trigger('click')
    await flushPromises()
  }
  await list.reload()
  await retry('.failure-page button')
  expect(shown.text()).toBe('row 1')
  await list.loadNext()
  expect(shown.find('.failure-page').exists()).toBe(false)
  await retry('.retry-line button')
  expect(list.rows).toEqual([1, 2])
  // A retry asks for the page that failed, so both numbers appear twice and no page is skipped.
  expect(fetchPage.mock.calls.map(([page]) => page)).toEqual([1, 1, 2, 2])
})

test('pulling down a list that ends within the viewport reloads it only once', async () => {
  writeRecord('isOnline', true)
  // jsdom has no layout, so Vant would take every element for hidden.
  vi.spyOn(HTMLElement.prototype, 'offsetParent', 'get').mockReturnValue(document.body)
  const fetchPage = vi.fn(async (_page: number) => ({ data: { records: [1], total: 1 } }))
  const list = usePagedList(fetchPage)
  await list.reload()
  const pull = mount(PagedRows, { props: { list } }).findComponent(PullRefresh)
  pull.vm.$emit('update:modelValue', true)
  pull.vm.$emit('refresh')
  await flushPromises()
  // One call comes from `reload` and one from the pull, although the pull emits two events.
  expect(fetchPage).toHaveBeenCalledTimes(2)
})
