/*
 * Mounts the transfer screen on the shared `transferLists` and checks its rows: that they stay
 * tied to their tasks while others come and go, and that a long list is rendered in part.
 */
import { mount } from '@vue/test-utils'
import { nextTick } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test } from 'vitest'
import { addTask, listNames, removeTask, transferLists, type TransferTask } from '@/shared/files/transferLists'
import CloudDiskTransmission from './CloudDiskTransmission.vue'

const failed = (fileName: string): TransferTask => ({ id: fileName, fileName, status: 3, taskType: '0' }) as TransferTask

function show() {
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: CloudDiskTransmission }] })
  return mount(CloudDiskTransmission, { global: { plugins: [router] } })
}

// The lists are module state, so tasks from one test would otherwise show up in the next.
beforeEach(() => {
  for (const name of listNames) transferLists[name] = []
})

test('a row that is swiped open keeps its file when the list changes', async () => {
  const [, bridge] = ['deck.pdf', 'bridge.pdf'].map((name) => addTask('downloadTasks', failed(name)))
  const screen = show()
  const rows = () => screen.findAll('.van-swipe-cell').map(({ element }) => element)
  // The newest task is on top, so the deck, added first, is the second of two rows.
  const deck = rows()[1]!
  const engine = addTask('downloadTasks', failed('engine.pdf'))
  await nextTick()
  for (const task of [engine, bridge!]) removeTask('downloadTasks', task)
  await nextTick()
  expect(rows()).toEqual([deck])
  // If rows were reused by position, this element would have taken over another task's text.
  expect(deck.textContent).toContain('deck.pdf')
})

test('a long list shows the number of all transfers, but renders only the first until the user scrolls', () => {
  for (let index = 0; index < 100; index++) addTask('downloadHistorys', { ...failed(`${index}.pdf`), status: 1 })
  const screen = show()
  expect(screen.text()).toContain('(100)')
  expect(screen.findAll('.van-swipe-cell')).toHaveLength(20)
})
