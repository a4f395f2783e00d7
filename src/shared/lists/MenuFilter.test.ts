import { mount } from '@vue/test-utils'
import { DropdownMenu } from 'vant'
import { h, nextTick } from 'vue'
import { expect, test } from 'vitest'
import { t } from '@/lang'
import MenuFilter from './MenuFilter.vue'


const caption = 'navigation.shipSupply.shipName' as const
const options = () => [
  { text: 'Starfish', value: 'V1' },
  { text: 'Voyager', value: 'V2' },
]

test.each([
  ['nothing is chosen', '', () => t(caption)],
  ['the list starts with a choice', 'V2', () => 'Voyager'],
])('what a menu with a caption shows when %s', async (_, vesselId, title) => {
  const props = { field: 'vesselId', options, caption, query: { vesselId }, counts: [] }
  const bar = mount(() => h(DropdownMenu, () => h(MenuFilter, props)))
  await nextTick()
  expect(bar.text()).toBe(title())
})
