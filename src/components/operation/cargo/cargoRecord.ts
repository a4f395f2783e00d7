import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Cell } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/whoAndWhen'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, documentTab, type DocumentFields } from '@/shared/records/sections'
import { recordFilters } from '../filters'

const voyage: Cell = ['word.voyage', 'voyage']

export const cargoBasics = basics([['word.ship', 'vesselName'], voyage, ...maker()])

/** A document that was filled in from a template; the server finds its file by the record's id. */
export const sheet: DocumentFields = {
  name: 'sailingPlanTemplateName',
  picture: 'sailingPlanTemplatePath',
  file: 'id',
}

/** A document that was uploaded as a file of its own. */
export const uploaded = (file: string): DocumentFields => ({ name: 'templateName', sparePicture: 'templatePath', file })

interface CargoRecord {
  title: MessageKey
  detailTitle: MessageKey
  page: Call
  record: Call
  statuses: () => PickerOption[]
  opens: RouteName
  /** How the card names the document; its label is the title of the document's tab too. */
  named: Cell<MessageKey>
  document: DocumentFields
  /** Papers that go by their voyage have it before the document. */
  voyageFirst?: boolean
  placeholder?: MessageKey
}

/** The list and the record of those cargo papers that are little more than a document with an approval. */
export function cargoRecord(kind: CargoRecord) {
  const heads = kind.voyageFirst ? [voyage, kind.named] : [kind.named, voyage]
  return {
    list: recordList({
      title: kind.title,
      page: kind.page,
      filters: recordFilters(kind.placeholder ?? 'word.shipVoyageOrAuthor', kind.statuses),
      card: {
        title: 'vesselName',
        lines: [...heads, ['word.remarks', 'remarks'], ...maker()],
        status: 'statusName',
      },
      opens: kind.opens,
    }),
    detail: recordDetail({
      title: kind.detailTitle,
      record: kind.record,
      tabs: [cargoBasics, documentTab(kind.named[0], kind.document)],
    }),
  }
}
