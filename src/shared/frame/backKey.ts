import { onUnmounted } from 'vue'
import { useRouter } from 'vue-router'
import { t } from '@/lang'
import { phone } from '@/platform/bridge'
import { backHandler, interceptBack } from '@/router/backNavigation'

/** The handler that the phone's back key has now. */
let keyHandler: (() => void) | undefined

/**
 * For the login and the screens of the bottom bar: the first press of the back key shows a hint, and a second press
 * within a second quits the application.
 */
export function useQuitOnBack(hint: () => string = () => t('common.backTid')): void {
  const router = useRouter()
  const routerHistory = router.options.history
  // Without an earlier entry of the application, a step back would leave the page, and vue-router couldn't prevent it.
  if (!routerHistory.state.back) routerHistory.push(routerHistory.location)

  let pressedAt = -Infinity
  const stopIntercepting = interceptBack(() => {
    // Unlike Date.now(), performance.now() doesn't change with the phone's clock.
    if (performance.now() - pressedAt < 1000) return phone.quit()
    pressedAt = performance.now()
    phone.toast(hint())
  })

  const pressKey = () => void backHandler()?.()
  phone.onBackKey(pressKey)
  keyHandler = pressKey

  onUnmounted(() => {
    // Vue calls this hook after the setup of the next screen, which may have set a handler of its own.
    if (keyHandler === pressKey) phone.onBackKey(() => {})
    stopIntercepting()
  })
}
