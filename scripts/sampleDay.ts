import { vi } from 'vitest'

// The sample data depends on the current date. Early in a month or a year, many figures would be empty. Half past
// midnight shows mistakes with time zones, because the date in UTC may then still be that of yesterday.
vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now: new Date(2026, 10, 17, 0, 30) })
