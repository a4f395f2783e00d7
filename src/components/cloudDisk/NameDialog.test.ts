/*
 * Tests the name dialog through the page as a user would: `open` mounts and shows it, `type` and
 * `confirm` act on the rendered elements. The `send` function passed in plays the server, and its
 * result decides whether the dialog closes. The tests cover a refused name, an accepted one, and
 * names that never reach `send`.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, onTestFinished, test, vi } from 'vitest'
import { createMemoryHistory, createRouter } from 'vue-router'
import { t } from '@/lang'
import { alert } from '@/utils/dialogs'
import { hasUnfinishedWork } from '@/utils/unfinished'
import NameDialog from './NameDialog.vue'

// Only `alert` is replaced, so that its message can be checked; the module's other dialogs stay
// real.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn() }))

/** Opens the dialog with the name "Drawings". */
async function open(send: (name: string) => Promise<boolean>) {
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: NameDialog }] })
  const dialog = mount(NameDialog, {
    props: {
      shown: false,
      name: 'Drawings',
      title: 'app.cloudDisk.rename' as const,
      placeholder: 'app.cloudDisk.renameInput' as const,
      maxLength: 50,
      send,
      'onUpdate:name': (name: string) => dialog.setProps({ name }),
      'onUpdate:shown': (shown: boolean) => dialog.setProps({ shown }),
    },
    global: { plugins: [router] },
  })
  // The elements are looked up in the whole document, so a dialog left over from an earlier test
  // could be found instead.
  onTestFinished(() => dialog.unmount())
  await dialog.setProps({ shown: true })
  const field = document.querySelector<HTMLInputElement>('.van-dialog input')!
  const type = async (name: string) => {
    // Setting the value from code fires no event, so the input event has to be dispatched for the
    // dialog to notice the name.
    field.value = name
    field.dispatchEvent(new Event('input'))
    await flushPromises()
  }
  const confirm = async () => {
    document.querySelector<HTMLElement>('.van-dialog__confirm')!.click()
    await flushPromises()
  }
  return { dialog, field, type, confirm }
}

test('the dialog stays open, and the name counts as unsaved, until the server has accepted the name', async () => {
  // The first attempt is refused and the second accepted, so `isOpen` is the expected state after
  // each: open and unsaved, then closed and saved.
  const results = [false, true]
  const { dialog, field, type, confirm } = await open(async () => results.shift()!)
  expect(hasUnfinishedWork()).toBe(false)
  await type('Plans')
  for (const isOpen of [true, false]) {
    await confirm()
    expect([dialog.props('shown'), field.value, hasUnfinishedWork()]).toEqual([isOpen, 'Plans', isOpen])
  }
})

test.each([
  [' ', 'app.cloudDisk.folderCannotBeEmpty'],
  ['x'.repeat(51), 'app.cloudDisk.TheFolderCanBeFilledWithUpToTwentyBytes'],
] as const)('the name %j is not sent, and the user can correct it', async (name, message) => {
  const send = vi.fn()
  const { dialog, field, type, confirm } = await open(send)
  await type(name)
  await confirm()
  expect(alert).toHaveBeenCalledWith(t(message))
  expect([send.mock.calls.length, dialog.emitted('cancel'), dialog.props('shown'), field.value]).toEqual([0, undefined, true, name])
})
