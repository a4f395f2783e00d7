import type { Data } from '@/api/call'
import type { Card } from '@/shared/cells/card'
import type { Line } from '@/shared/cells/lines'
import type { Section } from '@/shared/records/sections'
import { itemName } from '../itemLines'
import YardWork from './YardWork.vue'

/** The families that the items of a yard repair belong to. */
const families = { yardWork: '1', keyProjects: '2', ownRepairs: '3' }

/** A bill with the groups of its items by family, under the names above. */
export const withFamilies = ({ info, details }: Data): Data => ({
  ...info,
  ...Object.fromEntries(
    Object.entries(families).map(([name, key]) => [
      name,
      (details ?? []).filter(({ parentTypeKey }: Data) => String(parentTypeKey) === key),
    ]),
  ),
})

/** The work of the yard itself: by category, in sections, and with what each item consists of. */
export const yardWork = (heading: Card, lines: readonly Line[]): Section => ({
  component: YardWork,
  props: { heading, item: { title: itemName, lines } },
})
