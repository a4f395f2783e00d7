/*
 * Mounts menus with different stored permissions, then calls their route guards directly.
 */
import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { ScheduleMenu, TrainingMenu } from './menus'

vi.mock('vue-router', async (original) => ({ ...(await original<object>()), useRouter: () => ({}) }))

// Six is the number of TrainingMenu's cells; only 'CrewTrainingNeeds-View' matches one of their
// keys.
test.each([
  ['shows all entries if the permissions are unknown', undefined, 6],
  ['shows only the entry that the user may open', ['CrewTrainingNeeds-View', 'Crew-Review'], 1],
  ['shows no entry if the user may open none', ['Crew-Review'], 0],
])('%s', (_, resourceIds, entries) => {
  deviceStore.remove('rules')
  // Without this write, the rules stay absent, which is the case of unknown permissions.
  if (resourceIds) writeRecord('rules', { resourceIds })
  expect(mount(TrainingMenu).findAll('.van-cell')).toHaveLength(entries)
})

test('a menu whose entries need no permission opens from Home for everybody', () => {
  writeRecord('rules', { resourceIds: ['Crew-Review'] })
  const opens = (menu: unknown) =>
    (menu as { beforeRouteEnter(to: object, from: object): boolean }).beforeRouteEnter({}, { name: 'Home' })
  // ScheduleMenu's cells have no keys, so unrelated permissions don't close it.
  expect([opens(ScheduleMenu), opens(TrainingMenu)]).toEqual([true, false])
})
