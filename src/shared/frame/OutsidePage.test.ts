import { mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import OutsidePage from './OutsidePage.vue'

it('talks with the origin of its page alone', () => {
  const page = mount(OutsidePage, { props: { address: 'https://firm.example/#/page?x=1' }, attachTo: document.body })
  const receive = (origin: string, data: unknown) => window.dispatchEvent(new MessageEvent('message', { origin, data }))
  receive('https://stranger.example', 'close')
  receive('https://firm.example', null)
  receive('https://firm.example', { action: 'close' })
  expect(page.emitted('message')).toEqual([[{ action: 'close' }]])

  const postMessage = vi.spyOn(page.find('iframe').element.contentWindow!, 'postMessage').mockReturnValue()
  page.vm.send({ type: 'all' })
  expect(postMessage).toHaveBeenCalledWith({ type: 'all' }, 'https://firm.example')
})
