/*
 * Builds the list of monthly freight settlements and the page for one settlement. The page loads
 * one record, whose `detailList` holds the voyages, and shows it twice: first as totals over all
 * voyages, then as a panel for each voyage. The totals are added up here from the voyages when the
 * page is shown, whereas the amount in words and the list's total amount come from the server. The
 * cells of a voyage's freight and charges are shared through `voyageCells`.
 */
import type { Data } from '@/api/call'
import { freightSettlementGetDetail, freightSettlementGetPage, settlementGetStatusList } from '@/api/settlement'
import { t } from '@/lang'
import { createdBy } from '@/shared/cells/createdBy'
import type { Cell } from '@/shared/cells/lines'
import { childPanels } from '@/shared/figures/panels'
import { officeBasicsTab, officeDialogButtons, officeFiles, officeRecord } from '@/shared/records/officeRecord'
import { grid, when } from '@/shared/records/sections'
import { sum } from '@/utils/numbers'
import { settlementList } from './settlementList'
import { charges, freight } from './voyageCells'

/**
 * A row stands for a cargo owner and a month, not for a voyage, so the card shows no ship or
 * voyage number. Its `totalAmount` is a field of the row and isn't calculated with `total`.
 */
export const FreightSettlementList = settlementList({
  title: 'route.freightSettlement',
  fetchPage: freightSettlementGetPage,
  fetchStatuses: settlementGetStatusList,
  card: {
    title: ['settlementManagement.CargoOwner', 'shipperName'],
    lines: [
      ['settlementManagement.month', 'month'],
      ['settlementManagement.BusinessType', 'businessName'],
      ['settlementManagement.TotalAmount', 'totalAmount'],
      ...createdBy('preparedBy', 'makeDate'),
    ],
    status: 'statusFlagName',
  },
  opens: 'FreightSettlementInfo',
})

/** The sum of a field over all voyages. */
const total =
  (field: string) =>
  ({ detailList }: Data) =>
    sum((detailList ?? []).map((voyage: Data) => voyage[field]))

/**
 * Each cell holds a function instead of a field name, so the sum is taken from the record that is
 * shown. With voyages whose `amount` is 100 and 250, `total('amount')` passes [100, 250] to `sum`;
 * without a `detailList` it passes an empty list. The labels and the heading repeat those of the
 * voyage panels, so a total can be compared with its parts. Prices per unit are left out, because
 * their sum would mean nothing. A cell added to `charges` doesn't appear here by itself.
 */
const totals = [
  grid(
    [
      ['settlementManagement.table45', total('quantity')],
      ['settlementManagement.table47', total('amount')],
    ],
    { heading: 'settlementManagement.table59' },
  ),
  grid([
    ['settlementManagement.table49', total('subtotalExpenses')],
    ['settlementManagement.table52', total('additionalFreight')],
    ['settlementManagement.table53', total('taxes')],
    ['settlementManagement.table54', total('totalReceivables')],
  ]),
]

/**
 * These cells are read from one entry of `detailList`, not from the settlement, so the field names
 * are those of a voyage.
 */
const voyageSections = [
  grid([
    ['settlementManagement.voyageNumber', 'voyageNo'],
    ['settlementManagement.table44', 'goodsName'],
    ['settlementManagement.table15', 'loadingDate'],
    ['settlementManagement.table16', 'unloadingDate'],
  ]),
  grid(
    [
      ['settlementManagement.table60', 'loadingPort'],
      ['settlementManagement.table61', 'dischargePort'],
    ],
    { heading: 'settlementManagement.route' },
  ),
  grid(freight, { heading: 'settlementManagement.table59' }),
  grid(charges),
]
/**
 * The type is needed: without it, TypeScript would infer an array of strings, which doesn't fit a
 * pair of a message key and a field.
 */
const shipCell: Cell = ['settlementManagement.NameOfVessel', 'vesselName']

/** The freight that a cargo owner owes for a month, by voyage. */
export const FreightSettlementInfo = officeRecord({
  title: 'route.freightSettlementInfo',
  fetchRecord: freightSettlementGetDetail,
  approvalButtons: officeDialogButtons,
  tabs: [
    officeBasicsTab(
      'statusFlagName',
      [
        ['settlementManagement.CargoOwner', 'shipperName'],
        ...createdBy('preparedBy', 'makeDate'),
        ['settlementManagement.month', 'month'],
        ['settlementManagement.BusinessType', 'businessName'],
        ['settlementManagement.table57', 'totalAmountCapitalization'],
      ],
      [officeFiles],
    ),
    {
      title: 'settlementManagement.table62',
      sections: [
        childPanels((settlement) => [settlement], { title: () => t('settlementManagement.table58'), sections: totals }),
        ...when(({ detailList }) => detailList?.length, [
          childPanels('detailList', { title: shipCell, sections: voyageSections }, 0),
        ]),
      ],
    },
  ],
})
