import { afterAll } from 'vitest'
import { fetchTexts, textFiles } from '@/lang/texts'

// Load all texts, so that tests can switch the language at any time.
await Promise.all([fetchTexts('zh', textFiles), fetchTexts('en', textFiles)])

// Vant starts timers of up to half a second. If one fires after the end of a test file, it fails, because jsdom has
// removed the page. So all timers are stopped at the end.
const originalSetTimeout = globalThis.setTimeout
const timers: ReturnType<typeof originalSetTimeout>[] = []

globalThis.setTimeout = Object.assign((...args: Parameters<typeof originalSetTimeout>) => {
  const id = originalSetTimeout(...args)
  timers.push(id)
  return id
}, originalSetTimeout)

// jsdom has no layout, so these do nothing.
if (globalThis.Element) Element.prototype.scrollTo = () => {}
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
}

// jsdom doesn't draw, so the browser is always idle.
globalThis.requestIdleCallback = (callback) => {
  callback({ didTimeout: false, timeRemaining: () => 50 })
  return 0
}

afterAll(() => timers.forEach((id) => clearTimeout(id)))
