/*
 * Checks that the directive leaves elements alone while the permissions are unknown, and removes
 * the forbidden one at a later update.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { hasPermission } from './hasPermission'

test('the directive removes elements without permission as soon as the permissions have loaded', async () => {
  const screen = mount(
    {
      props: { count: Number },
      template: '<div>{{ count }}<i v-has-permission="`Crew-Edit`" /><b v-has-permission="`Crew-Delete`" /></div>',
    },
    { global: { directives: { hasPermission } } },
  )
  expect(screen.element.querySelectorAll('i, b')).toHaveLength(2)
  writeRecord('rules', { resourceIds: ['Crew-Edit'] })
  // The changed prop makes the component render again, which calls the directive's `updated` hook;
  // `mounted` runs just once.
  await screen.setProps({ count: 1 })
  expect(screen.element.querySelector('i')).not.toBeNull()
  expect(screen.element.querySelector('b')).toBeNull()
})
