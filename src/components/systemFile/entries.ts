import { defineComponent, h, type Component } from 'vue'
import { Icon as VanIcon } from 'vant'
import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import { handedOver } from '@/router/navigation'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import CardLink from '@/shared/cells/CardLink.vue'
import ViewPage from '@/shared/frame/ViewPage.vue'
import ChildCards from '@/shared/records/ChildCards.vue'
import { emptyTxt } from '@/utils/numbers'

/** The entries that a row holds, such as its history, on a screen of their own. */
export const entriesScreen = (title: MessageKey, card: Card): Component =>
  defineComponent({
    setup() {
      const record = handedOver<{ entries: Data[] }>()
      return () => h(ViewPage, { title: t(title) }, { content: () => h(ChildCards, { record, field: 'entries', card }) })
    },
  })

/** What was done to a document or a form. */
export const historyScreen = (title: MessageKey, opinion: MessageKey): Component =>
  entriesScreen(title, {
    title: [opinion, 'dealMsg'],
    lines: [
      ['systemModular.fileChange.operationHistory', 'operateHis'],
      ['systemModular.fileChange.operationPeople', 'operateUserName'],
      ['systemModular.fileChange.operationTime', 'operateDate'],
    ],
  })

/** On a card: an icon that opens the entries of a field. */
export const entriesLink =
  (label: MessageKey, field: string, opens: RouteName) =>
  ({ record }: { record: Data }) =>
    h(CardLink, { to: () => ({ name: opens, handOver: { entries: record[field] ?? [] } }) }, () => [
      `${t(label)}：`,
      h(VanIcon, { name: 'clock-o' }),
    ])

/** The same for a history that not every row has. */
export const historyLink = (label: MessageKey, opens: RouteName) => {
  const link = entriesLink(label, 'operationHisResponseList', opens)
  return (props: { record: Data }) =>
    props.record.operationHisResponseList?.length ? link(props) : `${t(label)}：${emptyTxt}`
}
