import { shallowRef } from 'vue'
import { useRouter } from 'vue-router'
import { openScreen } from '@/router/navigation'
import type { TapResult } from './card'

/**
 * Follows taps to where they lead, which the server may have to say first. While one waits, further taps do nothing;
 * and nobody is led away who has gone elsewhere.
 */
export function useTapNavigation() {
  const router = useRouter()
  const tapped = shallowRef<unknown>()

  async function follow(target: unknown, tap: () => TapResult | Promise<TapResult>): Promise<void> {
    if (tapped.value) return
    tapped.value = target
    const screen = router.currentRoute.value.fullPath
    try {
      const outcome = await tap()
      if (outcome && router.currentRoute.value.fullPath === screen) await openScreen(router, outcome)
    } finally {
      tapped.value = undefined
    }
  }

  return { tapped, follow }
}
