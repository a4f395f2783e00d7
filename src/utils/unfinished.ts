import { sessionSignal } from './sessionEnd'

/**
 * What the user would lose if the page were left now: typed text that isn't saved, a write or a
 * transfer under way. As long as there is any, the page is neither reloaded nor left by itself.
 */
const work = new Set<symbol>()
let waiting: (() => void)[] = []

export const hasUnfinishedWork = (): boolean => work.size > 0

/** Marks the start of such work; the function it gives marks its end. */
export function startWork(): () => void {
  const mark = Symbol('work')
  work.add(mark)
  return () => {
    work.delete(mark)
    if (work.size) return
    const ready = waiting
    waiting = []
    ready.forEach((go) => go())
  }
}

export async function trackWork<Result>(task: Promise<Result>): Promise<Result> {
  const end = startWork()
  const session = sessionSignal()
  // After that no answer reaches it any more.
  session.addEventListener('abort', end)
  try {
    return await task
  } finally {
    session.removeEventListener('abort', end)
    end()
  }
}

export const whenFinished = (): Promise<void> =>
  work.size ? new Promise((resolve) => waiting.push(resolve)) : Promise.resolve()
