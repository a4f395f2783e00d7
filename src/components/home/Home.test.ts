/*
 * Checks that the home screen tells an empty answer from a missing connection, by loading it
 * online and then again offline.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createPinia } from 'pinia'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { setLanguage, t } from '@/lang'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import Home from './Home.vue'

test('an empty list that is reloaded offline shows that there is no connection', async () => {
  writeRecord('isOnline', true)
  deviceStore.set('lan', 'en')
  await setLanguage('en')
  fakeServer.response = { data: { records: [], total: 0 } }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: Home }] })
  const home = mount(Home, { global: { plugins: [router, createPinia()] } })
  // A function, so that each check reads the text that is on the screen at that moment.
  const message = () => home.find('.failure-page').text()
  // The first load must end before the text is checked.
  await flushPromises()
  expect(message()).toBe(t('zs.common.noData'))
  writeRecord('isOnline', false)
  // The click on the tab sets off the reload, now that the device counts as offline.
  await home.find('.van-tab').trigger('click')
  await flushPromises()
  expect(message()).toBe(t('zs.common.noNet'))
})
