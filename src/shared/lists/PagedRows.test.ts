import { flushPromises, mount } from '@vue/test-utils'
import { PullRefresh } from 'vant'
import { expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import PagedRows from './PagedRows.vue'
import { usePagedList } from './usePagedList'

test('pulling a list that ends in sight asks once for its rows', async () => {
  writeRecord('isOnline', true)
  // jsdom lays nothing out: every element counts as hidden there.
  vi.spyOn(HTMLElement.prototype, 'offsetParent', 'get').mockReturnValue(document.body)
  const fetchPage = vi.fn(async (_page: number) => ({ data: { records: [1], total: 1 } }))
  const list = usePagedList(fetchPage)
  await list.reload()
  const pull = mount(PagedRows, { props: { list } }).findComponent(PullRefresh)
  pull.vm.$emit('update:modelValue', true)
  pull.vm.$emit('refresh')
  await flushPromises()
  expect(fetchPage).toHaveBeenCalledTimes(2)
})
