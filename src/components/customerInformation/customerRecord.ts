import { defineComponent, h, onDeactivated, type Component } from 'vue'
import { dropScreen } from '@/router/keptScreens'
import { useScreenName } from '@/router/screenName'
import type { Cell } from '@/shared/cells/lines'
import { noButtons } from '@/shared/records/screenButtons'
import { operationHistory } from '@/shared/records/histories'
import { remarks } from '@/shared/records/officeRecord'
import type { DetailDescription } from '@/shared/records/recordDetail'
import RecordDetail from '@/shared/records/RecordDetail.vue'
import { basicsTab, cells, filesCell, heading, type RecordTab } from '@/shared/records/sections'

/** A read-only record. It loads again on every visit, even if the user comes back from its attachments. */
export const customerRecord = (description: DetailDescription): Component =>
  defineComponent({
    setup() {
      const screenName = useScreenName()
      onDeactivated(() => dropScreen(screenName))
      return () => h(RecordDetail, { description: { histories: operationHistory, approvalButtons: noButtons, ...description } })
    },
  })

/** The first tab of a record with several tabs. */
export const particulars = (list: readonly Cell[], after = [remarks, filesCell('appendixId', 'notice.enclosure')]): RecordTab =>
  basicsTab(list, { title: 'notice.noticeMainNavXX', status: false, after })

/** The only tab of a record without attachments and history. */
export const onePage = (list: readonly Cell[]): Pick<DetailDescription, 'tabs' | 'histories'> => ({
  tabs: [{ title: 'customerInformation.information', sections: [heading('customerInformation.information'), cells(list), remarks] }],
  histories: {},
})
