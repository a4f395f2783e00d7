/*
 * Mounts a small component that opens a preview, then unmounts it and expects the preview to be
 * hidden.
 */
import { mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { defineComponent } from 'vue'
import { usePicturePreview } from './usePicturePreview'

test('the preview closes with its screen', async () => {
  const screen = mount(defineComponent({ setup: () => ({ enlarge: usePicturePreview() }), template: '<p />' }))
  screen.vm.enlarge('crew.png')
  const preview = () => document.querySelector<HTMLElement>('.van-image-preview')
  // Until the preview is rendered, this yields undefined and waitFor tries again.
  await vi.waitFor(() => expect(preview()?.style.display).toBe(''))
  screen.unmount()
  await vi.waitFor(() => expect(preview()?.style.display).toBe('none'))
})
