import { useRoute } from 'vue-router'
import { loadingOverlay } from '@/utils/dialogs'
import { during } from '@/utils/unfinished'

export interface Write<Given extends unknown[]> {
  send(...given: Given): Promise<unknown>
  /** Happens only if the user is still on the screen. */
  done?(): unknown
  failed?(): unknown
}

/**
 * What a button sends, once at a time: until the server has answered and what follows is done, such as
 * the way to another screen, further taps do nothing.
 */
export function useWrite<Given extends unknown[]>({ send, done, failed }: Write<Given>) {
  const route = useRoute()
  let underWay = false

  return async (...given: Given): Promise<void> => {
    if (underWay) return
    underWay = true
    const screen = route.fullPath
    loadingOverlay.open()
    const succeeded = await during(send(...given)).then(
      () => true,
      () => false,
    )
    loadingOverlay.close()
    if (!succeeded) await failed?.()
    else if (route.fullPath === screen) await done?.()
    underWay = false
  }
}
