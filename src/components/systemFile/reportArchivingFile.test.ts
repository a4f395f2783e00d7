import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import { txFileArchiveInfoGetArchiveInfoByPage } from '@/api/systemFile'
import { writeRecord } from '@/utils/deviceStore'
import reportArchivingFile from './reportArchivingFile.vue'

vi.mock('@/api/systemFile')

test('the search box of a folder with forms stays if the search finds folders', async () => {
  writeRecord('isOnline', true)
  vi.mocked(txFileArchiveInfoGetArchiveInfoByPage).mockImplementation(async (query) => {
    const fileFlag = (query as Data).searchKeyword ? '1' : '0'
    return { data: { records: [{ id: '7', parentDirName: '演习', fileFlag }], total: 1 } }
  })
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: reportArchivingFile }] })
  await router.push('/?id=3')
  const folder = mount(reportArchivingFile, { global: { plugins: [router] } })
  await flushPromises()
  await folder.find('input').setValue('演习')
  await folder.find('input').trigger('blur')
  await flushPromises()
  expect(folder.find('input').element.value).toBe('演习')
})
