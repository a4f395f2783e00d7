import { sessionSignal } from './sessionEnd'

/**
 * Work that would be lost if the page were closed now: unsaved input, pending writes and file transfers. While there
 * is any, the application doesn't reload the page or leave for the login screen by itself.
 */
const work = new Set<symbol>()
let finishCallbacks: (() => void)[] = []

export const hasUnfinishedWork = (): boolean => work.size > 0

/** Returns a function that marks the end of the work. */
export function startWork(): () => void {
  const mark = Symbol('work')
  work.add(mark)
  return () => {
    work.delete(mark)
    if (work.size) return
    const callbacks = finishCallbacks
    finishCallbacks = []
    callbacks.forEach((callback) => callback())
  }
}

export async function trackWork<Result>(task: Promise<Result>): Promise<Result> {
  const end = startWork()
  const session = sessionSignal()
  // After the end of the session, requests never settle, so `finally` wouldn't run.
  session.addEventListener('abort', end)
  try {
    return await task
  } finally {
    session.removeEventListener('abort', end)
    end()
  }
}

export const whenFinished = (): Promise<void> =>
  work.size ? new Promise((resolve) => finishCallbacks.push(resolve)) : Promise.resolve()
