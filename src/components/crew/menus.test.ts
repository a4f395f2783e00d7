import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { ScheduleMenu, TrainingMenu } from './menus'

vi.mock('vue-router', async (original) => ({ ...(await original<object>()), useRouter: () => ({}) }))

test.each([
  ['no keys are known, all entries stay', undefined, 6],
  ['one key is held, its entry stays', ['CrewTrainingNeeds-View', 'Crew-Review'], 1],
  ['no key is held, nothing stays', ['Crew-Review'], 0],
])('%s', (_, resourceIds, entries) => {
  deviceStore.remove('rules')
  if (resourceIds) writeRecord('rules', { resourceIds })
  expect(mount(TrainingMenu).findAll('.van-cell')).toHaveLength(entries)
})

test('a menu without keys opens by its address from Home too', () => {
  writeRecord('rules', { resourceIds: ['Crew-Review'] })
  const opens = (menu: unknown) =>
    (menu as { beforeRouteEnter(to: object, from: object): boolean }).beforeRouteEnter({}, { name: 'Home' })
  expect([opens(ScheduleMenu), opens(TrainingMenu)]).toEqual([true, false])
})
