import type { Data } from '@/api/call'
import { freightSettlementGetDetail, freightSettlementGetPage, settlementGetStatusList } from '@/api/settlement'
import { t } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/whoAndWhen'
import { childPanels } from '@/shared/figures/panels'
import { decidedHere, officeRecord } from '@/shared/records/officeRecord'
import { basics, filesCell, grid, when } from '@/shared/records/sections'
import { sum } from '@/utils/numbers'
import { settlementList } from './settlementList'
import { charges, freight } from './voyageCells'

export const FreightSettlementList = settlementList({
  title: 'route.freightSettlement',
  page: freightSettlementGetPage,
  states: settlementGetStatusList,
  card: {
    title: ['word.cargoOwner', 'shipperName'],
    lines: [
      ['word.month', 'month'],
      ['word.businessType', 'businessName'],
      ['word.totalAmount', 'totalAmount'],
      ...maker('preparedBy', 'makeDate'),
    ],
    status: 'statusFlagName',
  },
  opens: 'FreightSettlementInfo',
})

/** The sum of a figure over all voyages. */
const total =
  (field: string) =>
  ({ detailList }: Data) =>
    sum((detailList ?? []).map((voyage: Data) => voyage[field]))

const totals = [
  grid(
    [
      ['word.quantity', total('quantity')],
      ['settlementManagement.freightAmount', total('amount')],
    ],
    { heading: 'settlementManagement.freight' },
  ),
  grid([
    ['settlementManagement.subtotalExpenses', total('subtotalExpenses')],
    ['settlementManagement.additionalFreight', total('additionalFreight')],
    ['settlementManagement.taxes', total('taxes')],
    ['settlementManagement.totalReceivable', total('totalReceivables')],
  ]),
]

const voyage = [
  grid([
    ['word.voyage', 'voyageNo'],
    ['settlementManagement.NameOfGoods', 'goodsName'],
    ['word.loadingDate', 'loadingDate'],
    ['word.dischargeDate', 'unloadingDate'],
  ]),
  grid(
    [
      ['word.loadingPort', 'loadingPort'],
      ['word.dischargePort', 'dischargePort'],
    ],
    { heading: 'word.route' },
  ),
  grid(freight, { heading: 'settlementManagement.freight' }),
  grid(charges),
]
const ship: Cell = ['word.ship', 'vesselName']

/** The freight that a cargo owner owes for a month, voyage by voyage. */
export const FreightSettlementInfo = officeRecord({
  title: 'route.freightSettlementInfo',
  record: freightSettlementGetDetail,
  decided: decidedHere,
  tabs: [
    basics(
      [
        ['word.cargoOwner', 'shipperName'],
        ...maker('preparedBy', 'makeDate'),
        ['word.month', 'month'],
        ['word.businessType', 'businessName'],
        ['settlementManagement.totalInWords', 'totalAmountCapitalization'],
      ],
      { status: 'statusFlagName', after: [filesCell()] },
    ),
    {
      title: 'settlementManagement.settledItems',
      sections: [
        childPanels((settlement) => [settlement], { title: () => t('word.total'), sections: totals }),
        ...when(({ detailList }) => detailList?.length, [
          childPanels('detailList', { title: ship, sections: voyage }, 0),
        ]),
      ],
    },
  ],
})
