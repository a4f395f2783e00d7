import { defineComponent, watchEffect } from 'vue'
import { yearMenu } from '@/shared/figures/periodMenus'
import { wideDates } from '@/shared/forms/datePrecision'
import { onShown } from '@/shared/frame/onShown'
import { firstShip } from '@/shared/lists/filters'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'

export const year = yearMenu('billYear', wideDates)

/** There are no figures for all ships: the first one is chosen. */
export const ship = firstShip()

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
