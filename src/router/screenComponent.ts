import { defineComponent, h, onActivated, shallowRef, watch, type Component, type ComponentOptions } from 'vue'
import { onBeforeRouteUpdate } from 'vue-router'
import { provideScreenName } from './screenName'
import { provideScreenQuery } from './screenQuery'
import type { RouteName } from './table'

/**
 * Identifies the screen that the user sees: the same object when he comes back to a kept screen, else a new one. When
 * the response to a submit arrives, this tells whether its screen is still shown.
 */
export const shownScreen = shallowRef<object>({})

/** These screens keep their filters while the user goes from folder to folder. */
const folderScreens: readonly string[] = ['CloudDiskList', 'CloudDiskMove', 'systemList'] satisfies RouteName[]

/**
 * Wraps a screen for its route. `KeepAlive` identifies screens by component name, so screens that share a component need
 * a wrapper with their own.
 *
 * Each address gets a new instance of the screen. If only the query changes, vue-router would reuse the old instance,
 * and a question, a chosen file or a running upload would go over to the next record.
 */
export function screenComponent(name: string, screen: Component): Component {
  const { beforeRouteEnter } = screen as ComponentOptions
  return defineComponent({
    name,
    // vue-router calls this guard only on the wrapper.
    beforeRouteEnter,
    setup() {
      // Another address of the same screen is a new visit too.
      if (beforeRouteEnter) onBeforeRouteUpdate(beforeRouteEnter)
      provideScreenName(name)
      const query = provideScreenQuery(name)
      const address = () => JSON.stringify(query.value)

      let visit = {}
      const show = () => (shownScreen.value = visit)
      onActivated(show)
      watch(address, () => {
        visit = {}
        show()
      })
      return () => h(screen, { key: folderScreens.includes(name) ? name : address() })
    },
  })
}
