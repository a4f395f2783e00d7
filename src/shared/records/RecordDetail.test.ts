import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeAll, expect, test, vi } from 'vitest'
import { loadTexts, t } from '@/lang'
import type { AuditEntry } from './histories'
import { recordDetail, type DetailDescription } from './recordDetail'
import { basics, cells } from './sections'

beforeAll(async () => {
  await loadTexts()
  Element.prototype.scrollTo = () => {}
})

async function open(description: DetailDescription): Promise<VueWrapper> {
  const component = recordDetail(description)
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', name: 'otherReport', component }] })
  await router.push('/?id=7')
  const screen = mount(component, { global: { plugins: [router] } })
  await flushPromises()
  return screen
}

const tabsOf = (screen: VueWrapper) => screen.findAll('.van-tab').map((tab) => tab.text())

test('a record opens on its first tab, also when that one depends on what the user may see', async () => {
  const screen = await open({
    title: 'common.status',
    record: async () => ({ data: { rows: [1] } }),
    histories: {},
    tabs: [
      { title: 'common.all', shown: () => true, sections: [cells([])] },
      { title: 'common.time', sections: [] },
      { title: 'common.file', shown: ({ rows }) => !!rows, sections: [] },
    ],
  })
  expect(tabsOf(screen)).toEqual([t('common.all'), t('common.time'), t('common.file')])
  expect(screen.get('.van-tab--active').text()).toBe(t('common.all'))
})

test('a record that could not be had comes with its history when it is asked for again', async () => {
  const lost = new Error('502')
  const record = vi.fn().mockRejectedValueOnce(lost).mockResolvedValue({ data: { id: '7' } })
  const submitted: AuditEntry[] = [{ auditStatus: '1' }]
  const operations = vi.fn().mockRejectedValueOnce(lost).mockResolvedValue(submitted)
  const screen = await open({ title: 'common.status', record, tabs: [basics([], { after: [] })], histories: { operations } })
  expect(tabsOf(screen)).toHaveLength(0)

  await screen.find('.failure-page').trigger('click')
  await flushPromises()
  expect(tabsOf(screen)).toHaveLength(2)
})
