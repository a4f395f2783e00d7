/*
 * Checks the folders and model ids of uploads, for registered keys and for input that is refused
 * with a warning.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { getModelId, getUploadPath } from './storagePaths'

afterEach(() => vi.useRealTimers())

test('the folder of an upload depends on its company, its kind and the date', () => {
  // Month 9 is October, hence `20251005` in the folders.
  vi.useFakeTimers({ now: new Date(2025, 9, 5) })
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  expect(getUploadPath('certificate', 'C1')).toBe('saas/C1/crew/certificate/20251005/appendix/')
  expect(getUploadPath('test', 'C1')).toBe('saas/C1/home/map/flag/20251005/')
  expect(getUploadPath('cloudDisk', 'C1')).toBe('saas/C1/common/appendix/')
  expect(getUploadPath('procurement.procurementSpare.applDetail', 'C1')).toBe(
    'saas/C1/procurement/procurementSpare/applDetail/20251005/appendix/',
  )
  expect(getModelId('cloudDisk')).toBe('common')
  expect(warn).not.toHaveBeenCalled()

  // `constructor` and `toString` are inherited by ordinary objects, so a plain lookup in the table
  // would find a function for them.
  expect(getUploadPath('constructor', 'C1')).toBeUndefined()
  expect(getUploadPath('certificate')).toBeUndefined()
  expect(getModelId('toString')).toBeUndefined()
  expect(warn.mock.calls).toEqual([
    ['OSS-Key不存在!', 'constructor'],
    ['OSS-Key需要传入compId', 'certificate'],
    ['model不存在!', 'toString'],
  ])
})
