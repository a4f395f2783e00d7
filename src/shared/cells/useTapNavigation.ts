import { shallowRef } from 'vue'
import { useRouter } from 'vue-router'
import { openScreen } from '@/router/navigation'
import type { TapResult } from './card'

/**
 * Opens the screen that a tap leads to. If the server has to be asked for it first, further taps are ignored until it
 * has answered, and the screen opens only if the user hasn't left the current one.
 */
export function useTapNavigation() {
  const router = useRouter()
  /** The record or button that was tapped, until its screen opens. */
  const tapped = shallowRef<unknown>()

  async function follow(item: unknown, tap: () => TapResult | Promise<TapResult>): Promise<void> {
    if (tapped.value) return
    tapped.value = item
    const screen = router.currentRoute.value.fullPath
    try {
      const target = await tap()
      if (target && router.currentRoute.value.fullPath === screen) await openScreen(router, target)
    } finally {
      tapped.value = undefined
    }
  }

  return { tapped, follow }
}
