import { defineComponent, h, type Component } from 'vue'
import { financeCompanyOptions } from '@/api/cost'
import { whenLoaded } from '@/api/optionList'
import { shipOptions } from '@/api/shared'
import { monthMenu } from '@/shared/figures/periodMenus'
import { wideDates } from '@/shared/forms/dates'
import type { AsyncFilter } from '@/shared/lists/asyncFilters'
import { menu, type Filter, type Query } from '@/shared/lists/filters'

/** The firm's companies. The first one is chosen; without any, the figures are those of the whole firm. */
const companyMenu: AsyncFilter = async () => {
  const list = await whenLoaded(financeCompanyOptions())
  return menu('companyKey', () => list, { initial: () => list[0]?.value ?? '' })
}

/** A menu of months. If the user closes the menu without a choice, the figures reload. */
function reloadingMonthMenu(field: string): Filter {
  const filter = monthMenu(field, wideDates)
  const control = defineComponent({
    inheritAttrs: false,
    emits: ['change', 'close'],
    setup(_, { attrs, emit }) {
      let hasChosen = false
      const change = (fields: Query) => {
        hasChosen = true
        emit('change', fields)
      }
      const close = () => {
        if (!hasChosen) emit('change', {})
        hasChosen = false
        emit('close')
      }
      // An array, because Vant's DropdownMenu doesn't find the item of a component that is the only root node.
      return () => [h(filter.control as Component, { ...attrs, onChange: change, onClose: close })]
    },
  })
  return { ...filter, control }
}

export const monthFilters = (field: string) => [companyMenu, menu('vesselId', shipOptions), reloadingMonthMenu(field)]
