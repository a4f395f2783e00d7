/**
 * Over HTTP/1.1, the browser sends only six requests to a host at a time. One connection stays free for the ship that
 * the user chooses.
 */
const sentAtOnce = 5

/**
 * In milliseconds. After a failure, the next request waits for a pause, because the service may be down. The pause
 * grows with each failure until a request succeeds, because the service may also refuse them all.
 */
const [firstPause, growth, longestPause] = [3000, 300, 15_000]

const waiting: (() => Promise<unknown>)[] = []
let sentCount = 0
let failureCount = 0

async function sendNext(): Promise<void> {
  if (!waiting.length || sentCount === sentAtOnce) return
  const request = waiting.shift()!
  sentCount++
  try {
    await request()
    failureCount = 0
  } catch {
    waiting.push(request)
    const pause = Math.min(firstPause + growth * failureCount++, longestPause)
    await new Promise((resolve) => setTimeout(resolve, pause))
  }
  sentCount--
  void sendNext()
}

/** Sends a request when its turn comes, and again behind the others as long as it fails. */
export const enqueue = <Result>(request: () => Promise<Result>): Promise<Result> =>
  new Promise((resolve) => {
    waiting.push(async () => resolve(await request()))
    void sendNext()
  })
