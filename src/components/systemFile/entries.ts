import { defineComponent, h, type Component, type VNode } from 'vue'
import { Icon as VanIcon } from 'vant'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { handedOver } from '@/router/navigation'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import CardLink from '@/shared/cells/CardLink.vue'
import type { Cells } from '@/shared/cells/lines'
import FailurePage from '@/shared/frame/FailurePage.vue'
import ViewPage from '@/shared/frame/ViewPage.vue'
import ChildCards from '@/shared/records/ChildCards.vue'
import TimeLine from '@/shared/records/TimeLine.vue'
import { emptyTxt } from '@/utils/numbers'

/** A screen for entries that are part of a list's row. The list hands them over. */
const entriesPage = (title: MessageKey, render: (entries: Data[]) => VNode): Component =>
  defineComponent({
    setup() {
      const { entries = [] } = handedOver<{ entries?: Data[] }>()
      return () => h(ViewPage, { title: t(title) }, { content: () => render(entries) })
    },
  })

export const entriesScreen = (title: MessageKey, card: Card): Component =>
  entriesPage(title, (entries) => h(ChildCards, { record: {}, rows: () => entries, card }))

/** The screen with the history of a document or a form. */
export const historyScreen = (title: MessageKey, opinion: MessageKey): Component => {
  const cells: Cells = [
    [opinion, 'dealMsg'],
    ['systemModular.fileChange.operationHistory', 'operateHis'],
    ['systemModular.fileChange.operationPeople', 'operateUserName'],
    ['systemModular.fileChange.operationTime', 'operateDate'],
  ]
  return entriesPage(title, (entries) => (entries.length ? h(TimeLine, { entries, cells }) : h(FailurePage, { type: '0' })))
}

/** An icon on a card that opens the entries in a field of the record. */
export const entriesLink =
  (label: MessageKey, field: string, opens: RouteName) =>
  ({ record }: { record: Data }) =>
    h(CardLink, { to: () => ({ name: opens, handOver: { entries: record[field] ?? [] } }) }, () => [
      `${t(label)}：`,
      h(VanIcon, { name: 'clock-o' }),
    ])

/** An icon that opens the record's history. A record without one shows "--". */
export const historyLink = (label: MessageKey, opens: RouteName) => {
  const link = entriesLink(label, 'operationHisResponseList', opens)
  return (props: { record: Data }) =>
    props.record.operationHisResponseList?.length ? link(props) : `${t(label)}：${emptyTxt}`
}
