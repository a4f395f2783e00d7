/*
 * Checks what taxPoint returns before and after the request for the order has settled.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { taxPoint } from './spareStatement'

test('the tax rate is unknown until the order has loaded, and 0 without an order or a rate', async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  // Returns the value of the first call, which starts the request, and the value once it has
  // settled. Each case needs its own purchaseId, because an order already in the cache would be
  // returned at once.
  const shown = async (purchaseId: string, response: object) => {
    fakeServer.response = response
    const before = taxPoint({ purchaseId })
    await flushPromises()
    return [before, taxPoint({ purchaseId })]
  }
  expect(await shown('P1', { data: { taxPoint: 13 } })).toEqual([undefined, 13])
  expect(await shown('P2', { data: { taxPoint: null } })).toEqual([undefined, 0])
  // After a failed request the rate stays unknown and doesn't turn into 0.
  expect(await shown('P3', new Error('timeout'))).toEqual([undefined, undefined])
  expect(taxPoint({ purchaseId: '' })).toBe(0)
})
