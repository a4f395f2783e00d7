import type { Data } from '@/api/call'
import type { Card } from '@/shared/cells/card'
import type { Line } from '@/shared/cells/lines'
import type { Section } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { itemName } from '../itemLines'
import YardWork from './YardWork.vue'

/** The kinds of items in a yard repair, with the server's codes. */
const itemKinds = { yardWork: '1', keyProjects: '2', ownRepairs: '3' }

/** Sorts the groups of a bill's items into the fields `yardWork`, `keyProjects` and `ownRepairs`. */
export const withItemsByKind = ({ info, details }: Data): Data => ({
  ...info,
  ...Object.fromEntries(
    Object.entries(itemKinds).map(([name, key]) => [
      name,
      (details ?? []).filter(({ parentTypeKey }: Data) => isCode(parentTypeKey, key)),
    ]),
  ),
})

/** The yard's own work, grouped by category and section. The card of an item contains its parts. */
export const yardWork = (heading: Card, lines: readonly Line[]): Section => ({
  component: YardWork,
  props: { heading, item: { title: itemName, lines } },
})
