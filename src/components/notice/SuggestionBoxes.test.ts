import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { deputyProposals } from './handlingForm'
import SuggestionBoxes from './SuggestionBoxes.vue'

test('what is typed into a proposal ticks it, beside those that are ticked', async () => {
  const boxes = mount(SuggestionBoxes, { props: { suggestions: deputyProposals, ticked: ['1'] } })
  await boxes.get('[name=otherRequirement]').setValue('书面回复')
  await boxes.get('[name=otherRequirement]').setValue('')
  expect(boxes.emitted('update:ticked')).toEqual([[['1', '5']]])
})
