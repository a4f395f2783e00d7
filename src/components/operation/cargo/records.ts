import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import { chips, dateRange, search, ships, workQueue, type Filter } from '@/shared/lists/filters'
import type { Cell } from '@/shared/records/lines'
import { documentTab } from '@/shared/records/sections'

/** What most cargo records are narrowed by. */
export const cargoFilters = (statuses: () => PickerOption[], placeholder: MessageKey = 'operation.remark56'): Filter[] => [
  search(placeholder),
  workQueue(),
  ships(),
  chips('status', 'common.status', statuses),
  dateRange('formDateStart', 'formDateEnd'),
]

/** Who made a record, and when. */
export const maker: Cell[] = [
  ['cg.spareParity.makeUserName', 'preparedBy'],
  ['cg.spareParity.makeDate', 'formDate'],
]

/** The document that a record was made from; the server finds its file by the record's id. */
export const sheetTab = (title: MessageKey) =>
  documentTab(title, { name: 'sailingPlanTemplateName', picture: 'sailingPlanTemplatePath', file: 'id' })

/** The file that is the record itself. */
export const fileTab = (title: MessageKey, file: string) => documentTab(title, { name: 'templateName', file })
