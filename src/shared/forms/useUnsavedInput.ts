import { onActivated, onDeactivated, onUnmounted, watch } from 'vue'
import { useRouter } from 'vue-router'
import { isKeptFor, isReturnTo } from '@/router/keptScreens'
import { useScreenName } from '@/router/screenName'
import { useScreenQuery } from '@/router/screenQuery'
import { endLeaveQuestion, watchForm, type WatchedForm } from '@/router/unsavedInput'
import { startWork } from '@/utils/unfinished'

/**
 * While a screen has unsaved input, the application doesn't reload the page by itself, and asks the user before a step
 * back or a link discards the input.
 */
export function useUnsavedInput(isDirty: () => boolean): void {
  let end: (() => void) | undefined
  const release = () => {
    end?.()
    end = undefined
  }
  watch(isDirty, (dirty) => (dirty ? (end ??= startWork()) : release()), { immediate: true })

  const router = useRouter()
  const screen = useScreenName()
  const query = JSON.stringify(useScreenQuery().value)
  const form: WatchedForm = {
    isDirty,
    isShown: true,
    screen,
    outlasts: (to) =>
      to.name === screen ? JSON.stringify(to.query) === query && isReturnTo(screen, router) : isKeptFor(screen, to),
  }
  let unwatch = watchForm(form)
  onActivated(() => {
    form.isShown = true
    unwatch = watchForm(form)
  })
  // While another screen is open, this kept screen keeps its input, so a step back needs no question.
  onDeactivated(() => {
    form.isShown = false
    endLeaveQuestion()
  })
  onUnmounted(() => {
    release()
    unwatch()
    endLeaveQuestion()
  })
}
