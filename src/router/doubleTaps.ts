import type { Router } from 'vue-router'

/** Two touches within this time and distance are a double tap. */
const maxMilliseconds = 350
const maxPixels = 40

/**
 * If the first tap of a double tap opens another screen, the second one would tap something there. This ignores the
 * second tap. It measures the time between the touches, because on a slow phone the clicks may follow much later.
 */
export function ignoreDoubleTaps(router: Router): void {
  let navigations = 0
  router.afterEach((_to, _from, failure) => void (failure || navigations++))

  /** The latest touch, and the number of navigations at the first touch of its double tap. */
  let touch = { x: 0, y: 0, time: -Infinity, isSecond: false, navigations: 0 }

  function watchTouch({ clientX: x, clientY: y, timeStamp: time }: PointerEvent): void {
    const isNear = time - touch.time < maxMilliseconds && Math.hypot(x - touch.x, y - touch.y) < maxPixels
    // A third touch starts a new double tap, because a user who goes on tapping means it.
    const isSecond = !touch.isSecond && isNear
    touch = { x, y, time, isSecond, navigations: isSecond ? touch.navigations : navigations }
  }

  function ignoreSecondTap(event: MouseEvent): void {
    // With a mouse, `detail` is the number of clicks in a row.
    const isSecond = touch.isSecond && ((event as PointerEvent).pointerType !== 'mouse' || event.detail > 1)
    if (!isSecond || touch.navigations === navigations) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }

  addEventListener('pointerdown', watchTouch, { capture: true, passive: true })
  addEventListener('click', ignoreSecondTap, true)
}
