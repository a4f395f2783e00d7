import { userInfo } from './session'
import { sessionSignal } from './sessionEnd'

/**
 * What the user would lose if the page were left now: typed text that isn't saved, a write or a
 * transfer under way. As long as there is any, the page is neither reloaded nor left by itself.
 */
const work = new Map<symbol, string | undefined>()
let waiting: (() => void)[] = []

/** What waits for one user is no concern of another who is logged in. */
export function hasUnfinishedWork(): boolean {
  const { userId } = userInfo()
  return [...work.values()].some((owner) => !owner || !userId || owner === userId)
}

/** Marks the start of such work, which may wait for its owner alone; the function it gives marks its end. */
export function startWork(owner?: string): () => void {
  const mark = Symbol('work')
  work.set(mark, owner)
  return () => {
    work.delete(mark)
    if (hasUnfinishedWork()) return
    const ready = waiting
    waiting = []
    ready.forEach((go) => go())
  }
}

export async function during<Result>(task: Promise<Result>): Promise<Result> {
  const end = startWork()
  // After that no answer reaches it any more.
  sessionSignal().addEventListener('abort', end)
  try {
    return await task
  } finally {
    end()
  }
}

export const whenFinished = (): Promise<void> =>
  hasUnfinishedWork() ? new Promise((resolve) => waiting.push(resolve)) : Promise.resolve()
