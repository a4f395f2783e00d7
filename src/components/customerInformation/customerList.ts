import type { Call } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { search } from '@/shared/lists/filters'
import { recordList, type ListDescription } from '@/shared/lists/recordList'
import { asSent } from '@/shared/records/values'

type Field = readonly [label: MessageKey, field: string]

interface CustomerList extends Pick<ListDescription, 'totals' | 'below'> {
  title: MessageKey
  placeholder: MessageKey
  page: Call
  /** What heads each card, and the lines below. */
  name: Field
  fields: readonly Field[]
  opens: RouteName
}

/** A register of those with whom the firm trades. It belongs to no company, and keeps its search text on every visit. */
export const customerList = ({ placeholder, name: [label, name], fields, ...list }: CustomerList) =>
  recordList({
    ...list,
    query: { compId: '', vesselDeptId: '', statusId: '', typeId: '' },
    filters: [search(placeholder)],
    card: {
      title: (customer) => `${t(label)}:${asSent(name)(customer)}`,
      colon: '：',
      lines: fields.map(([label, field]) => [label, asSent(field)]),
    },
    followUps: () => true,
  })
