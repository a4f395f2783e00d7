import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { createdBy } from '@/shared/cells/createdBy'
import type { Cell, Line } from '@/shared/cells/lines'
import { numberOfFiles, statusText } from '@/shared/cells/values'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, documentTab } from '@/shared/records/sections'
import { recordFilters } from '../filters'

export const ports: [Cell, Cell] = [
  ['operation.remark49', 'beforePort'],
  ['operation.remark50', 'nextPort'],
]
interface VoyageDeclaration {
  /** The title of the list and of the document's tab, and the document's label on the cards. */
  title: MessageKey
  detailTitle: MessageKey
  placeholder: MessageKey
  fetchPage: Call
  fetchRecord: Call
  statuses: () => PickerOption[]
  opens: RouteName
  /** The work queue's value for all records. */
  all?: string
  /** The field with the declaration's attachment id. */
  document: string
  /** How the card arranges the ports, and who created the declaration and when. */
  portLines: readonly Line[]
  createdByLines: readonly Line[]
  shipName: Cell
  more?: readonly Cell[]
}

/** The list and the record of a ship's declarations to the authorities: a form with a document. */
export const voyageDeclaration = (kind: VoyageDeclaration) => ({
  list: recordList({
    title: kind.title,
    fetchPage: kind.fetchPage,
    filters: recordFilters(kind.placeholder, kind.statuses, kind.all),
    card: {
      title: 'vesselName',
      lines: [
        [kind.title, numberOfFiles(kind.document)],
        ...kind.portLines,
        ['cg.sparePurchase.remark', 'remarks'],
        ...kind.createdByLines,
      ],
      status: statusText,
    },
    opens: kind.opens,
  }),
  detail: recordDetail({
    title: kind.detailTitle,
    fetchRecord: kind.fetchRecord,
    tabs: [
      basicsTab([kind.shipName, ...(kind.more ?? []), ...ports, ...createdBy()]),
      documentTab(kind.title, { name: 'sailingPlanTemplateName', file: kind.document }),
    ],
  }),
})
