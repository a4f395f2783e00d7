import { defineComponent, h, ref, type Component } from 'vue'
import { airportAviationCoalYearOptions } from '@/api/customers'
import { onShown } from '@/shared/frame/onShown'
import { menu, type Filter } from '@/shared/lists/filters'

const years = menu('years', airportAviationCoalYearOptions, { title: 'customerInformation.year' })

/** The years for which there are records. They are asked for on each visit: one may have been added. */
export const yearMenu: Filter = {
  ...years,
  control: defineComponent({
    inheritAttrs: false,
    setup(_, { attrs }) {
      const visits = ref(0)
      onShown(() => visits.value++)
      return () => h(years.control as Component, { key: visits.value, ...attrs })
    },
  }),
}
