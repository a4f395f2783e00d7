/*
 * Checks that `http` judges a host by its silence and not by how long a request takes. Fake timers
 * move the clock, and the stubbed `fetch` passes an abort on to its pending response or body.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { http } from './http'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)

it('a request fails only when its host has sent nothing for 8 seconds', async () => {
  const responses: ((response: Response) => void)[] = []
  const fetchMock = (_: string, { signal }: RequestInit) =>
    new Promise<Response>((resolve, reject) => {
      responses.push(resolve)
      signal!.addEventListener('abort', () => reject(signal!.reason))
    })
  vi.stubGlobal('fetch', fetchMock)
  const failed: string[] = []
  for (const address of ['https://ships.example/1', 'https://ships.example/2', 'https://tracks.example/3']) {
    http.get(address).catch(() => failed.push(address))
  }
  await pass(7)
  // This answer at 7 s counts for both requests to `ships.example`, so the second one's limit
  // moves from 8 s to 15 s. `tracks.example` has sent nothing and is aborted at 8 s.
  responses[0]!(Response.json({}))
  await pass(7)
  expect(failed).toEqual(['https://tracks.example/3'])
  await pass(2)
  expect(failed).toEqual(['https://tracks.example/3', 'https://ships.example/2'])
})

it('a large response may take longer, as long as parts of it arrive', async () => {
  const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>()
  const body = writable.getWriter()
  vi.stubGlobal('fetch', async (_: string, { signal }: RequestInit) => {
    signal!.addEventListener('abort', () => void body.abort(signal!.reason))
    return new Response(readable)
  })
  const response = http.get('https://tracks.example/')
  // Parts arrive after 7, 14 and 21 s, so no gap reaches 8 s.
  for (const part of ['[1', ',2', ',3]']) {
    await pass(7)
    void body.write(new TextEncoder().encode(part))
  }
  void body.close()
  expect(await response).toEqual([1, 2, 3])
})
