/*
 * Mounts the four list screens against a stubbed API client and checks that the first paged
 * request names the department of the stored user.
 */
import { enableAutoUnmount, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'
import * as screens from './screens'

enableAutoUnmount(afterEach)

test.each(['performanceAppraisal', 'JobResponsibilities', 'departmentPlan', 'departmentalTasks'] as const)(
  '%s shows nothing of another department',
  async (name) => {
    // Both records are written before the mount, because a screen may send its first request while
    // it is being mounted.
    writeRecord('isOnline', true)
    writeRecord('userInfo', { deptId: 'D3' })
    const send = vi.spyOn(apiClient, 'send').mockResolvedValue({})
    const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: {} }] })
    mount(screens[name], { global: { plugins: [router] } })
    // Requests without a `pageSize` are dropped, so `pages[0]` is the first page of the list,
    // whatever else the screen asks for before it.
    const pages = send.mock.calls.map(([{ query }]) => query).filter((query) => query && 'pageSize' in query)
    expect(pages[0]).toMatchObject({ vesselDeptId: 'D3' })
  },
)
