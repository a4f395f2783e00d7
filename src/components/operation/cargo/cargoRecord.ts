import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Cell } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/maker'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, documentTab, type DocumentFields } from '@/shared/records/sections'
import { recordFilters } from '../filters'

export const cargoBasics = (voyage: MessageKey = 'dispatch.common.voyageUnit') =>
  basics([['navigation.shipSupply.shipName', 'vesselName'], [voyage, 'voyage'], ...maker()])

/** A document that was filled in from a template; the server finds its file by the record's id. */
export const filledTemplate: DocumentFields = {
  name: 'sailingPlanTemplateName',
  picture: 'sailingPlanTemplatePath',
  file: 'id',
}

/** A document that was uploaded as a file of its own. */
export const uploadedDocument = (file: string): DocumentFields => ({ name: 'templateName', sparePicture: 'templatePath', file })

interface CargoRecord {
  title: MessageKey
  detailTitle: MessageKey
  fetchPage: Call
  fetchRecord: Call
  statuses: () => PickerOption[]
  opens: RouteName
  /** How the card names the document; its label is the title of the document's tab too. */
  documentName: Cell<MessageKey>
  document: DocumentFields
  /** The label of the voyage on the papers that go by their voyage: there it stands before the document. */
  voyageFirst?: MessageKey
  placeholder?: MessageKey
}

/** The list and the record of those cargo papers that are little more than a document with an approval. */
export function cargoRecord(kind: CargoRecord) {
  const voyage: Cell<MessageKey> = [kind.voyageFirst ?? 'dispatch.common.voyageUnit', 'voyage']
  const heads = kind.voyageFirst ? [voyage, kind.documentName] : [kind.documentName, voyage]
  return {
    list: recordList({
      title: kind.title,
      fetchPage: kind.fetchPage,
      filters: recordFilters(kind.placeholder ?? 'operation.remark56', kind.statuses),
      card: {
        title: 'vesselName',
        lines: [...heads, ['cg.sparePurchase.remark', 'remarks'], ...maker()],
        status: 'statusName',
      },
      opens: kind.opens,
    }),
    detail: recordDetail({
      title: kind.detailTitle,
      fetchRecord: kind.fetchRecord,
      tabs: [cargoBasics(voyage[0]), documentTab(kind.documentName[0], kind.document)],
    }),
  }
}
