import { afterAll } from 'vitest'
import { fetchTexts, textFiles } from '@/lang/texts'

// Tests find all texts, and may change the language at any time.
await Promise.all([fetchTexts('zh', textFiles), fetchTexts('en', textFiles)])

// The interface kit measures its bars until half a second after they are mounted.
// What is still to come when a test file ends would find no page any more.
const start = globalThis.setTimeout
const started: ReturnType<typeof start>[] = []

globalThis.setTimeout = Object.assign((...timer: Parameters<typeof start>) => {
  const id = start(...timer)
  started.push(id)
  return id
}, start)

// Nothing is laid out here, so nothing scrolls or changes its size.
if (globalThis.Element) Element.prototype.scrollTo = () => {}
globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
}

// Nothing is drawn either: there is always time.
globalThis.requestIdleCallback = (act) => {
  act({ didTimeout: false, timeRemaining: () => 50 })
  return 0
}

afterAll(() => started.forEach((id) => clearTimeout(id)))
