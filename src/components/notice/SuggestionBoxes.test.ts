/*
 * Checks that text in a proposal's field ticks that proposal, while emptying the field changes no
 * ticks.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { deputyProposals } from './handlingForm'
import SuggestionBoxes from './SuggestionBoxes.vue'

test('typing into the field of a proposal ticks it and keeps the other ticks', async () => {
  const boxes = mount(SuggestionBoxes, { props: { suggestions: deputyProposals, ticked: ['1'] } })
  await boxes.get('[name=otherRequirement]').setValue('书面回复')
  await boxes.get('[name=otherRequirement]').setValue('')
  // One event in all: the field belongs to proposal 5, and '1' stays.
  expect(boxes.emitted('update:ticked')).toEqual([[['1', '5']]])
})
