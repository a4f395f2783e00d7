/*
 * Mounts the frame for one address and sends it messages that differ in origin, content and source
 * window; then it checks where a message to the frame is directed.
 */
import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import OutsidePage from './OutsidePage.vue'

it('exchanges messages only with its own page', () => {
  const page = mount(OutsidePage, { props: { address: 'https://firm.example/#/page?x=1' }, attachTo: document.body })
  const frame = page.find('iframe').element.contentWindow!
  const receive = (origin: string, data: unknown, source: Window = frame) =>
    window.dispatchEvent(new MessageEvent('message', { origin, data, source }))
  // Of these four, the first has a foreign origin, the second no content and the third another
  // source window, so only the last is emitted.
  receive('https://stranger.example', 'close')
  receive('https://firm.example', null)
  receive('https://firm.example', 'close', window)
  receive('https://firm.example', { action: 'close' })
  expect(page.emitted('message')).toEqual([[{ action: 'close' }]])

  const postMessage = vi.spyOn(frame, 'postMessage').mockReturnValue()
  page.vm.send({ type: 'all' })
  // The target is the bare origin, without path and hash.
  expect(postMessage).toHaveBeenCalledWith({ type: 'all' }, 'https://firm.example')
})
