import { flushPromises, mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { hasUnfinishedWork } from '@/utils/unfinished'
import NameDialog from './NameDialog.vue'

test('the dialog stays open, and the name counts as unsaved, until the server has accepted the name', async () => {
  const results = [false, true]
  const dialog = mount(NameDialog, {
    props: {
      shown: false,
      name: 'Drawings',
      title: 'app.cloudDisk.rename' as const,
      placeholder: 'app.cloudDisk.renameInput' as const,
      maxLength: 50,
      send: async () => results.shift()!,
      'onUpdate:name': (name: string) => dialog.setProps({ name }),
      'onUpdate:shown': (shown: boolean) => dialog.setProps({ shown }),
    },
  })
  await dialog.setProps({ shown: true })
  expect(hasUnfinishedWork()).toBe(false)
  const field = document.querySelector<HTMLInputElement>('.van-dialog input')!
  field.value = 'Plans'
  field.dispatchEvent(new Event('input'))
  await flushPromises()
  for (const isOpen of [true, false]) {
    document.querySelector<HTMLElement>('.van-dialog__confirm')!.click()
    await flushPromises()
    expect([dialog.props('shown'), field.value, hasUnfinishedWork()]).toEqual([isOpen, 'Plans', isOpen])
  }
})
