import { defineComponent, h, type Component } from 'vue'
import { useRoute, type LocationQuery } from 'vue-router'

/** The description of a screen, or a function that derives it from the query in the address. */
export type Described<Description extends object> = Description | ((query: LocationQuery) => Description)

/** Makes a screen from a shared component, such as RecordDetail, and the description that the component gets. */
export const describedScreen = <Description extends object>(component: Component, described: Described<Description>): Component =>
  defineComponent({
    setup() {
      const description = typeof described === 'function' ? described(useRoute().query) : described
      return () => h(component, { description })
    },
  })
