import { defineComponent, h, type Component } from 'vue'
import { useRoute, type LocationQuery } from 'vue-router'

/** What is particular to a screen, or what tells it from the address with which the screen was opened. */
export type Described<Description extends object> = Description | ((asked: LocationQuery) => Description)

/** A screen that behaves like others of its kind and is told what is particular to it. */
export const describedScreen = <Description extends object>(kind: Component, described: Described<Description>): Component =>
  defineComponent({
    setup() {
      const description = typeof described === 'function' ? described(useRoute().query) : described
      return () => h(kind, { description })
    },
  })
