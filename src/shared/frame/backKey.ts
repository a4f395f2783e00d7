import { onUnmounted } from 'vue'
import { useRouter } from 'vue-router'
import { t } from '@/lang'
import { phone } from '@/platform/bridge'
import { interceptBack } from '@/router/backNavigation'
import { dismissDialog } from '@/utils/dialogs'

/** What the phone's own key does now. */
let bound: (() => void) | undefined

/**
 * For the screens that nothing lies behind: the back key says what a second press does, and that press,
 * within a second, quits the application. Steps back in the page's own history stay on the screen too.
 */
export function useQuitOnBack(hint: () => string = () => t('common.backTid')): void {
  const router = useRouter()
  const pages = router.options.history
  // With nothing of the application behind this screen, a step back would leave the page before anybody could ask.
  if (!pages.state.back) pages.push(pages.location)

  let pressedAt = -Infinity

  function press(): void {
    if (dismissDialog()) return
    // Unlike the time of day, this clock can't be set back between two presses.
    if (performance.now() - pressedAt < 1000) return phone.quit()
    pressedAt = performance.now()
    phone.toast(hint())
  }

  phone.onBackKey(press)
  bound = press
  const stop = interceptBack(press)

  onUnmounted(() => {
    // The screen that takes this one's place may have bound the key already.
    if (bound === press) phone.onBackKey(() => {})
    stop()
  })
}
