import { vi } from 'vitest'

// The sample fleet lives along with today: early in a month or a year, many of its figures have nothing to tell.
// Soon after midnight, whoever reads the day in UTC gets yesterday.
vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now: new Date(2026, 10, 17, 0, 30) })
