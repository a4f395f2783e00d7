import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { TrainingMenu } from './menus'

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
