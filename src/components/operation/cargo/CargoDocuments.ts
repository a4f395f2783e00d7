import { operationGoodsDocumentsInfoGetPageByCondition } from '@/api/operation/cargo'
import { fileCount } from '@/shared/cells/fileCount'
import { search, ships } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

/** The card shows all there is to a cargo document but its files, so a tap opens these. */
export const CargoDocuments = recordList({
  title: 'operation.CargoDocuments',
  page: operationGoodsDocumentsInfoGetPageByCondition,
  filters: [search('word.keyword'), ships()],
  card: {
    title: 'vesselName',
    lines: [
      [
        ['word.voyage', 'voyage'],
        ['operation.PortOf', 'portRev'],
      ],
      [
        ['operation.loadingPort', 'portLoading'],
        ['operation.PortDischarge', 'portDischarge'],
      ],
      [
        ['operation.LadingCargoQuantityTons', 'cargoSingle'],
        fileCount(),
      ],
      ['word.remarks', 'remarks'],
    ],
  },
  opens: ({ appendixIds }) => ({ name: 'FilePage', query: { appendixIds } }),
  followUps: ['FilePage'],
})
