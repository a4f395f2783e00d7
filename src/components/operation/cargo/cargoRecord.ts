import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { createdBy } from '@/shared/cells/createdBy'
import type { Cell } from '@/shared/cells/lines'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, documentTab, type DocumentFields } from '@/shared/records/sections'
import { recordFilters } from '../filters'

export const cargoBasics = (voyage: MessageKey = 'dispatch.common.voyageUnit') =>
  basicsTab([['navigation.shipSupply.shipName', 'vesselName'], [voyage, 'voyage'], ...createdBy()])

/** A document that was filled in from a template. The server finds its file by the record's id. */
export const filledTemplate: DocumentFields = {
  name: 'sailingPlanTemplateName',
  picture: 'sailingPlanTemplatePath',
  file: 'id',
}

/** A document that was uploaded as a file. */
export const uploadedDocument = (file: string): DocumentFields => ({
  name: 'templateName',
  fallbackPicture: 'templatePath',
  file,
})

interface CargoRecord {
  title: MessageKey
  detailTitle: MessageKey
  fetchPage: Call
  fetchRecord: Call
  statuses: () => PickerOption[]
  opens: RouteName
  /** The cell with the document's name. Its label is also the title of the document's tab. */
  documentName: Cell<MessageKey>
  document: DocumentFields
  /** If set, the voyage comes before the document's name, with this label. */
  voyageFirst?: MessageKey
  placeholder?: MessageKey
}

/** The list and the record of a cargo paper that consists of a document and its approval. */
export function cargoRecord(kind: CargoRecord) {
  const voyage: Cell<MessageKey> = [kind.voyageFirst ?? 'dispatch.common.voyageUnit', 'voyage']
  const firstLines = kind.voyageFirst ? [voyage, kind.documentName] : [kind.documentName, voyage]
  return {
    list: recordList({
      title: kind.title,
      fetchPage: kind.fetchPage,
      filters: recordFilters(kind.placeholder ?? 'operation.remark56', kind.statuses),
      card: {
        title: 'vesselName',
        lines: [...firstLines, ['cg.sparePurchase.remark', 'remarks'], ...createdBy()],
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
