import { useRoute } from 'vue-router'
import { inputSaved } from '@/router/unsavedInput'
import { loadingOverlay } from '@/utils/dialogs'
import { during } from '@/utils/unfinished'

export interface Write<Given extends unknown[]> {
  send(...given: Given): Promise<unknown>
  /** Happens only if the user is still on the screen. */
  done?(): unknown
  failed?(failure: unknown): unknown
}

/** What a button sends, once at a time: until the outcome has been dealt with, further taps do nothing. */
export function useWrite<Given extends unknown[]>({ send, done, failed }: Write<Given>) {
  const route = useRoute()
  let underWay = false

  return async (...given: Given): Promise<void> => {
    if (underWay) return
    underWay = true
    const screen = route.fullPath
    loadingOverlay.open()
    const finish = await during(send(...given)).then(
      () => () => {
        if (!done || route.fullPath !== screen) return
        inputSaved()
        return done()
      },
      (failure) => () => failed?.(failure),
    )
    loadingOverlay.close()
    try {
      await finish()
    } finally {
      underWay = false
    }
  }
}
