/*
 * Mounts the two screens with date pickers above their figures and checks what they request and
 * show when a picker closes. The API module is mocked, so each test sets the responses before it
 * opens a screen.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import type { Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import {
  operationDynamicStatisticsInfoGetPageByCondition as statistics,
  operationShipDynamicInfoGetPageByCondition as ships,
} from '@/api/operation/dispatch'
import DatePopup from '@/shared/forms/DatePopup.vue'
import { deviceStore } from '@/utils/deviceStore'
import { operationStatistics } from './operationStatistics'
import { shipDynamicTable } from './shipDynamicTable'

// Without a factory, Vitest replaces the functions of this module with mocks that return undefined
// until a test gives them a result.
vi.mock('@/api/operation/dispatch')

const open = (screen: Component) =>
  mount(screen, {
    global: { plugins: [createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: screen }] })] },
  })

/**
 * Emits the popup's event directly instead of operating the picker. `picker` counts the popups on
 * the screen from 0: on the daily figures, 0 sets the start and 1 the end.
 */
async function closePicker(screen: VueWrapper, picker: number, event: 'pick' | 'cancel', date?: string): Promise<void> {
  screen.findAllComponents(DatePopup)[picker]!.vm.$emit(event, date)
  await flushPromises()
}

test('the daily figures reload each time a date picker closes, even if it is cancelled', async () => {
  vi.mocked(statistics).mockResolvedValue({ data: { records: [{ operationDate: '2024-03-05' }], total: 1 } })
  const screen = open(operationStatistics)
  await flushPromises()
  await closePicker(screen, 0, 'pick', '2024-03-05')
  await closePicker(screen, 1, 'cancel')
  // The three calls come from mounting, the pick and the cancel. `toEqual` ignores undefined
  // properties, so the query's `compId` doesn't matter here.
  expect(vi.mocked(statistics).mock.calls.flat()).toEqual([
    { operationDateStart: '', operationDateEnd: '' },
    { operationDateStart: '2024-03-05', operationDateEnd: '' },
    { operationDateStart: '2024-03-05', operationDateEnd: '' },
  ])
})

test('if the ships of another day fail to load offline, those of the old day and their total disappear', async () => {
  deviceStore.set('isOnline', 'true')
  vi.mocked(ships).mockResolvedValueOnce({ data: [{ cargoCapacity: '5,000' }, { cargoCapacity: 1250.5 }, {}] } as never)
  const screen = open(shipDynamicTable)
  await flushPromises()
  expect(screen.findAll('.record-card')).toHaveLength(3)
  // 5000 + 1250.5 + 0: the comma is dropped, and the ship without a capacity counts as 0 but still
  // gets a card.
  expect(screen.find('.totals dd').text()).toBe('6250.5')

  deviceStore.set('isOnline', 'false')
  vi.mocked(ships).mockRejectedValueOnce(new Error('offline'))
  await closePicker(screen, 0, 'pick', '2024-03-05')
  expect(vi.mocked(ships)).toHaveBeenLastCalledWith(expect.objectContaining({ beginDate: '2024-03-05' }))
  expect(screen.findAll('.record-card')).toHaveLength(0)
  // The total is blank rather than 0, because there are no rows left to add up.
  expect(screen.find('.totals dd').text()).toBe('')
})
