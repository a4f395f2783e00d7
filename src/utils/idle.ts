/**
 * Waits until the browser is idle, so that extras don't delay what the user is waiting for. After a touch, Chrome
 * expects another one and is not idle for two seconds. If that is too long, set a limit in milliseconds.
 */
export const whenIdle = (timeout?: number): Promise<void> =>
  new Promise((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve(), { timeout })
    else setTimeout(resolve)
  })
