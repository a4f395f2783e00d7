import { defineComponent, watchEffect } from 'vue'
import { purchaseShipOptionsWithoutAll } from '@/api/shared'
import { yearMenu } from '@/shared/figures/periodMenus'
import { menu, type Filter } from '@/shared/lists/filters'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { onShown } from '@/shared/frame/onShown'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'

export const year: Filter = yearMenu('billYear', () => ({ min: new Date(1999, 0, 1), max: new Date(2050, 11, 31) }))

/** There are no figures for all ships: the first one is chosen. */
export const ship: Filter = menu('vesselId', purchaseShipOptionsWithoutAll, {
  start: () => purchaseShipOptionsWithoutAll()[0]?.value ?? '',
})

/** What the monthly figures hand back to those of the years: the ship and the year that were chosen last. */
interface HandedBack {
  value: unknown
  billYear: unknown
}

const withState = { props: { list: { type: Object, required: true } } } as const

export const HandsBack = defineComponent({
  ...withState,
  setup(props) {
    const { query } = props.list as RecordListState
    watchEffect(() =>
      writeRecord('purchaseStatics', { value: query.vesselId, billYear: query.billYear } satisfies HandedBack),
    )
    return () => null
  },
})

export const TakesBack = defineComponent({
  ...withState,
  setup(props) {
    onShown(() => {
      const chosen = readRecord<HandedBack>('purchaseStatics')
      deviceStore.remove('purchaseStatics')
      if (chosen) void (props.list as RecordListState).choose({ vesselId: chosen.value, billYear: chosen.billYear })
    })
    return () => null
  },
})
