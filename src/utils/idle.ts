/** Waits until the browser is idle, so that extras don't delay what the user is waiting for. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(() => resolve()))
