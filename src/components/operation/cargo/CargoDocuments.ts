/*
 * Describes a list of cargo documents that has no detail screen of its own. A card puts related
 * values side by side, such as the loading and the unloading port, and the number of files next to
 * the cargo quantity.
 */
import { operationGoodsDocumentsInfoGetPageByCondition } from '@/api/operation/cargo'
import { fileCount } from '@/shared/cells/fileCount'
import { beside } from '@/shared/cells/lines'
import { search, shipFilter } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

/** The card shows everything about a cargo document except its files, so a tap opens the files. */
export const CargoDocuments = recordList({
  title: 'operation.CargoDocuments',
  fetchPage: operationGoodsDocumentsInfoGetPageByCondition,
  filters: [search('operation.remark58'), shipFilter()],
  card: {
    title: 'vesselName',
    lines: [
      beside(['dispatch.common.voyageUnit', 'voyage'], ['operation.PortOf', 'portRev']),
      beside(['business.common.loadPort', 'portLoading'], ['business.common.unloadPort', 'portDischarge']),
      beside(['operation.LadingCargoQuantityTons', 'cargoSingle'], fileCount()),
      ['cg.sparePurchase.remark', 'remarks'],
    ],
  },
  // FilePage gets the ids from the query alone, so appendixIds must be in the record of the list.
  opens: ({ appendixIds }) => ({ name: 'FilePage', query: { appendixIds } }),
  followUps: ['FilePage'],
})
