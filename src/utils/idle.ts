/** Waits until the browser has nothing more urgent to do: what the user came for is in sight then. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => (globalThis.requestIdleCallback ?? setTimeout)(() => resolve()))
