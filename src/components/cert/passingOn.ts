import { defineComponent, h, type Component } from 'vue'
import { useRoute, useRouter, type LocationQuery } from 'vue-router'
import { useKeptFor } from '@/router/keptScreens'
import { locationOf, type Target } from '@/router/navigation'

/** A screen whose address can be on its way to another one, which then takes its place before anything is loaded. */
export const passingOn = (next: (query: LocationQuery) => Target | undefined, screen: Component): Component =>
  defineComponent({
    setup() {
      const router = useRouter()
      const target = next(useRoute().query)
      if (!target) return () => h(screen)
      useKeptFor([])
      void router.replace(locationOf(target))
      return () => null
    },
  })
