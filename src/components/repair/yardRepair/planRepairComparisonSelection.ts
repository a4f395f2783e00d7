import type { Data } from '@/api/call'
import {
  repairYardParityInfoGetOneById,
  repairYardParityInfoGetPageBy,
  repairYardParityStatusOptions,
  repairYardShipyardOptions,
} from '@/api/repair'
import { t, type MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { asSent } from '@/shared/cells/values'
import { chips, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { onlyRead } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, childCards, heading } from '@/shared/records/sections'
import { amount } from '../amounts'
import { queue, repairDates, ship, unsorted } from '../filters'
import { withFirstNames } from './comparedAmounts'
import { mergedBy, quotationsOnCard, yardName } from './quotationsOnCard'

/** Which yards are compared for a repair. */
export const planRepairComparisonSelection = recordList({
  title: 'word.priceComparisons',
  page: repairYardParityInfoGetPageBy,
  query: unsorted,
  filters: [
    search('word.shipOrComparisonNo'),
    queue,
    ship,
    chips('shipyardId', 'rp.repairUnit', repairYardShipyardOptions),
    statuses(repairYardParityStatusOptions, 'status'),
    repairDates('startDate', 'endDate'),
  ],
  cards: mergedBy('parityNo', 'vesselId'),
  card: {
    title: 'vesselName',
    lines: [
      ['word.comparisonNo', asSent('parityNo')],
      ['word.comparisonMethod', asSent('openParityWay')],
      ['common.status', asSent('status')],
    ],
    more: quotationsOnCard('quotedId'),
  },
  opens: 'planRepairComparisonSelectionDetail',
  followUps: ['planRepairComparisonSelectionDetail'],
})

/** How a quotation came out of the comparison, by the server's number for it. */
const outcomes: Record<string, [text: MessageKey, color: string]> = {
  1: ['rp.planRepair.proposed', '#1766c2'],
  2: ['rp.planRepair.notChosen', '#6b7480'],
  3: ['rp.planRepair.chosen', '#2f8545'],
  4: ['rp.planRepair.leftOut', '#a4620b'],
}

const quotation: Card = {
  title: yardName,
  badge({ buttonStatus }) {
    const [text, color] = outcomes[buttonStatus] ?? []
    return text && color ? { text: t(text), color } : undefined
  },
  lines: [['rp.planRepair.totalMoney', amount('discountTotalPrice', '元')]],
  buttons: [
    {
      text: () => t('rp.planRepair.parityMoneyDetail'),
      tap: (info) => ({ name: 'parityMoneyDetail', handOver: { info } }),
    },
    {
      text: () => t('route.quotesDetailMap'),
      tap: ({ id }) => ({ name: 'planRepairQuotationDetail', query: { id } }),
    },
  ],
}

export const planRepairComparisonSelectionDetail = recordDetail({
  title: 'rp.planRepair.parityDetail',
  asks: ({ enquiryId, id }) => ({ id: enquiryId || id }),
  record: repairYardParityInfoGetOneById,
  unpack: ({ info, details, enquiryId, workFlowId }: Data) => ({
    ...info,
    id: enquiryId,
    workFlowId,
    details: withFirstNames(details ?? []),
  }),
  decided: onlyRead,
  followUps: ['planRepairQuotationDetail', 'parityMoneyDetail'],
  tabs: [
    basics(
      [
        ['word.comparisonNo', 'parityNo'],
        ['word.ship', 'vesselName'],
      ],
      {
        title: 'common.basicInfo',
        status: 'status',
        after: [filesCell('appendixFlag'), heading('word.quotationDetails'), childCards('details', quotation)],
      },
    ),
  ],
})
