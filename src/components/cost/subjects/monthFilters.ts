import { defineComponent, h, type Component } from 'vue'
import { financeCompanyOptions } from '@/api/cost'
import { whenLoaded } from '@/api/optionList'
import { shipOptions } from '@/api/shared'
import { monthMenu } from '@/shared/figures/periodMenus'
import { wideDates } from '@/shared/forms/dates'
import type { AsyncFilter } from '@/shared/lists/asyncFilters'
import { menu, type Filter, type Query } from '@/shared/lists/filters'

/** The firm's companies, of which the first is chosen. A firm without any is asked as a whole. */
const companies: AsyncFilter = async () => {
  const list = await whenLoaded(financeCompanyOptions())
  return menu('companyKey', () => list, { initial: () => list[0]?.value ?? '' })
}

/** Whoever closes the month without another choice gets its figures once more. */
function months(field: string): Filter {
  const wheel = monthMenu(field, wideDates)
  const control = defineComponent({
    inheritAttrs: false,
    emits: ['change', 'close'],
    setup(_, { attrs, emit }) {
      let chosen = false
      const change = (fields: Query) => {
        chosen = true
        emit('change', fields)
      }
      const close = () => {
        if (!chosen) emit('change', {})
        chosen = false
        emit('close')
      }
      // In a list: the row of menus finds its items there, and keeps their order.
      return () => [h(wheel.control as Component, { ...attrs, onChange: change, onClose: close })]
    },
  })
  return { ...wheel, control }
}

/** What the figures of a month are about: a company, one of its ships or all, and the month itself. */
export const monthFilters = (monthField: string) => [companies, menu('vesselId', shipOptions), months(monthField)]
