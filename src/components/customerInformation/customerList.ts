import type { Component } from 'vue'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { labelled } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { recordList, type ListDescription } from '@/shared/lists/recordList'

/** A register of those with whom the firm trades. It belongs to no company, and keeps its filters on every visit. */
export const customerList = (list: Omit<ListDescription, 'query' | 'followUps'>): Component =>
  recordList({ ...list, query: { compId: '', vesselDeptId: '', statusId: '', typeId: '' }, followUps: () => true })

type Field = readonly [label: MessageKey, field: string]

/** What heads the card of a customer, the lines below, and whom to ask there. */
export const customerCard = (name: Field, fields: readonly Field[], contacts?: Component): Card => ({
  title: (customer) => labelled(customer, [name[0], raw(name[1])], ':'),
  colon: '：',
  lines: fields.map(([label, field]) => [label, raw(field)]),
  more: contacts,
})
