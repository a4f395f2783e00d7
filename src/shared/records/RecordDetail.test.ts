import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import type { AuditEntry } from './histories'
import { recordDetail } from './recordDetail'
import { basics } from './sections'

test('a record that could not be had comes with its history when it is asked for again', async () => {
  const lost = new Error('502')
  const record = vi.fn().mockRejectedValueOnce(lost).mockResolvedValue({ data: { id: '7' } })
  const submitted: AuditEntry[] = [{ auditStatus: '1' }]
  const operations = vi.fn().mockRejectedValueOnce(lost).mockResolvedValue(submitted)
  const component = recordDetail({ title: 'common.status', record, tabs: [basics([], { after: [] })], histories: { operations } })
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', name: 'otherReport', component }] })
  await router.push('/?id=7')
  const screen = mount(component, { global: { plugins: [router] } })
  await flushPromises()
  expect(screen.findAll('.van-tab')).toHaveLength(0)

  await screen.find('.failure-page').trigger('click')
  await flushPromises()
  expect(screen.findAll('.van-tab')).toHaveLength(2)
})
