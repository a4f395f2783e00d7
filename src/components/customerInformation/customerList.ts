import type { Component } from 'vue'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { labelled } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { recordList, type ListDescription } from '@/shared/lists/recordList'

/** A list of customers. It isn't limited to the user's company, and keeps its filters wherever the user goes. */
export const customerList = (list: Omit<ListDescription, 'query' | 'followUps'>): Component =>
  recordList({ ...list, query: { compId: '', vesselDeptId: '', statusId: '', typeId: '' }, followUps: 'always' })

type Field = readonly [label: MessageKey, field: string]

/** A customer's card: the name, further fields and the contacts. */
export const customerCard = (name: Field, fields: readonly Field[], contacts?: Component): Card => ({
  title: (customer) => labelled(customer, [name[0], raw(name[1])], ':'),
  colon: '：',
  lines: fields.map(([label, field]) => [label, raw(field)]),
  more: contacts,
})
