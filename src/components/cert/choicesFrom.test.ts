import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import ChoiceField from './ChoiceField.vue'
import { choicesFrom } from './choicesFrom'

test('choices that got lost are asked for again when the user wants to choose, and only then', async () => {
  const ask = vi.fn().mockRejectedValueOnce(new Error('502')).mockResolvedValue({ data: [{ name: '海鸿' }] })
  const choices = choicesFrom(ask, { text: ({ name }) => name, writes: ({ name }) => ({ vesselName: name }) })
  await flushPromises()
  const field = mount(ChoiceField, { props: { label: 'common.status', choices } })
  for (const _ of [1, 2]) {
    await field.get('input').trigger('click')
    await flushPromises()
  }
  expect(choices.list.map(({ text }) => text)).toEqual(['海鸿'])
  expect(ask).toHaveBeenCalledTimes(2)
})
