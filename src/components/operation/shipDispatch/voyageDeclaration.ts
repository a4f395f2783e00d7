import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Cell, Line } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/maker'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, documentTab } from '@/shared/records/sections'
import { recordFilters } from '../filters'

export const ports: [Cell, Cell] = [
  ['operation.remark49', 'beforePort'],
  ['operation.remark50', 'nextPort'],
]
interface VoyageDeclaration {
  /** Names the list, the document on its cards and the document's tab. */
  title: MessageKey
  detailTitle: MessageKey
  placeholder: MessageKey
  fetchPage: Call
  fetchRecord: Call
  statuses: () => PickerOption[]
  opens: RouteName
  /** What the work queue sends for all records. */
  all?: string
  /** The attachment id of the declaration. */
  document: string
  /** The ports and the maker as the card arranges them. */
  portLines: readonly Line[]
  makerLines: readonly Line[]
  status: string
  ship: Cell
  more?: readonly Cell[]
}

/** What a ship declares to the authorities before it sails, anchors or passes: a form with its document. */
export const voyageDeclaration = (kind: VoyageDeclaration) => ({
  list: recordList({
    title: kind.title,
    fetchPage: kind.fetchPage,
    filters: recordFilters(kind.placeholder, kind.statuses, kind.all),
    card: {
      title: 'vesselName',
      lines: [
        [kind.title, kind.document],
        ...kind.portLines,
        ['cg.sparePurchase.remark', 'remarks'],
        ...kind.makerLines,
      ],
      status: kind.status,
    },
    opens: kind.opens,
  }),
  detail: recordDetail({
    title: kind.detailTitle,
    fetchRecord: kind.fetchRecord,
    tabs: [
      basics([kind.ship, ...(kind.more ?? []), ...ports, ...maker()]),
      documentTab(kind.title, { name: 'sailingPlanTemplateName', file: kind.document }),
    ],
  }),
})
