import { mount } from '@vue/test-utils'
import { beforeEach, expect, test } from 'vitest'
import { writeRecord } from './deviceStore'
import { hasPermission, isHaveRule } from './permissions'

beforeEach(() => localStorage.clear())

test('a key is held when the rules list it, letter for letter', () => {
  expect(isHaveRule('CrewInfo-View')).toBe(false)
  writeRecord('rules', { resourceIds: ['CrewInfo-View'] })
  expect(isHaveRule('CrewInfo-View')).toBe(true)
  expect(isHaveRule('crewinfo-view')).toBe(false)
})

test('the directive removes what the user may not touch, once the rules are known', async () => {
  const screen = mount(
    {
      props: { count: Number },
      template: '<div>{{ count }}<i v-has-permission="`Crew-Edit`" /><b v-has-permission="`Crew-Delete`" /></div>',
    },
    { global: { directives: { hasPermission } } },
  )
  expect(screen.element.querySelectorAll('i, b')).toHaveLength(2)
  writeRecord('rules', { resourceIds: ['Crew-Edit'] })
  await screen.setProps({ count: 1 })
  expect(screen.element.querySelector('i')).not.toBeNull()
  expect(screen.element.querySelector('b')).toBeNull()
})
