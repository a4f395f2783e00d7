import { vi } from 'vitest'

// The sample fleet lives along with today: early in a month or a year, many of its figures have nothing to tell.
vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now: new Date(2026, 10, 17, 10) })
