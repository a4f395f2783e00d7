import type { Router } from 'vue-router'

/** Two touches within this many milliseconds and pixels are one double tap. */
const haste = 350
const reach = 40

/**
 * The second tap of a double tap was not meant for the screen that the first one has opened: there, it does nothing.
 * What counts is when the finger touched the glass; on a slow phone the tap itself may arrive much later.
 */
export function ignoreHastyTaps(router: Router): void {
  let screens = 0
  router.afterEach((_to, _from, failure) => void (failure || screens++))

  /** The latest touch, and the screen that was there at the first one of its double tap. */
  let touch = { x: 0, y: 0, time: -Infinity, isSecond: false, firstScreen: 0 }

  function watchTouch({ clientX: x, clientY: y, timeStamp: time }: PointerEvent): void {
    // A third one begins anew: who taps on wants to get further.
    const isSecond = !touch.isSecond && time - touch.time < haste && Math.hypot(x - touch.x, y - touch.y) < reach
    touch = { x, y, time, isSecond, firstScreen: isSecond ? touch.firstScreen : screens }
  }

  function holdBack(event: MouseEvent): void {
    // A mouse counts its clicks itself.
    const isSecond = touch.isSecond && ((event as PointerEvent).pointerType !== 'mouse' || event.detail > 1)
    if (!isSecond || touch.firstScreen === screens) return
    event.preventDefault()
    event.stopImmediatePropagation()
  }

  addEventListener('pointerdown', watchTouch, { capture: true, passive: true })
  addEventListener('click', holdBack, true)
}
