/*
 * Defines the list of comparisons and the screen that sets a comparison's quotations against each
 * other. The server's list has rows that `mergedBy` joins into cards by comparison number and
 * ship, with the quotations of a card added by `quotationsOnCard`. On the detail screen a
 * quotation leads on to its amounts, which are handed over as a record, or to its full bill, which
 * is looked up by id.
 */
import type { Data } from '@/api/call'
import {
  repairYardParityInfoGetOneById,
  repairYardParityInfoGetPageBy,
  repairYardParityStatusOptions,
  repairYardShipyardOptions,
} from '@/api/repair'
import { t, type MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { raw } from '@/shared/cells/values'
import { chips, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { noButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, heading } from '@/shared/records/sections'
import { amountUnlessZero } from '../amounts'
import { repairQueue, repairDates, shipMenu, unsorted } from '../filters'
import { mergedBy, quotationsOnCard, yardName } from './quotationsOnCard'

/** The comparisons of yards' quotations for repairs. */
export const planRepairComparisonSelection = recordList({
  title: 'rp.planRepair.comparison',
  fetchPage: repairYardParityInfoGetPageBy,
  query: unsorted,
  filters: [
    search('cg.querytitle5'),
    repairQueue,
    shipMenu,
    chips('shipyardId', 'rp.repairUnit', repairYardShipyardOptions),
    statuses(repairYardParityStatusOptions, 'status'),
    repairDates('startDate', 'endDate'),
  ],
  cards: mergedBy('parityNo', 'vesselId'),
  card: {
    title: 'vesselName',
    lines: [
      ['cg.spareParity.parityNo', raw('parityNo')],
      ['cg.materialPurchase.openParityWay', raw('openParityWay')],
      ['common.status', raw('status')],
    ],
    more: quotationsOnCard('quotedId'),
  },
  opens: 'planRepairComparisonSelectionDetail',
  followUps: ['planRepairComparisonSelectionDetail'],
})

/** The result of a quotation in the comparison, by the server's code. */
const outcomes: Record<string, [text: MessageKey, color: string]> = {
  1: ['rp.planRepair.proposed', '#1766c2'],
  2: ['rp.planRepair.notChosen', '#6b7480'],
  3: ['rp.planRepair.chosen', '#2f8545'],
  4: ['rp.planRepair.leftOut', '#a4620b'],
}

/**
 * `yardName` is shared with the amounts screen, so both name the yard alike.
 */
const quotation: Card = {
  title: yardName,
  // The code is looked up in `outcomes`: 3 gives the text for "chosen" in green. The number 3 and
  // the text '3' find the same entry.
  badge({ buttonStatus }) {
    // An unknown or missing code falls back to an empty array, as destructuring undefined would
    // throw; the quotation then has no badge.
    const [text, color] = outcomes[buttonStatus] ?? []
    return text && color ? { text: t(text), color } : undefined
  },
  lines: [['rp.planRepair.totalMoney', amountUnlessZero('discountTotalPrice', '元')]],
  buttons: [
    {
      // A function, so the text is translated when it is asked for and not when the module loads.
      text: () => t('rp.planRepair.parityMoneyDetail'),
      // Hands over the whole quotation under `info`, the name that `parityMoneyDetail` reads.
      tap: (info) => ({ name: 'parityMoneyDetail', handOver: { info } }),
    },
    {
      text: () => t('route.quotesDetail'),
      // Passes just the id, unlike the button above.
      tap: ({ id }) => ({ name: 'planRepairQuotationDetail', query: { id } }),
    },
  ],
}

export const planRepairComparisonSelectionDetail = recordDetail({
  title: 'rp.planRepair.parityDetail',
  // `enquiryId` takes precedence: `{ enquiryId: 7, id: 3 }` requests 7. If it is missing, empty or
  // 0, `id` is sent instead.
  params: ({ enquiryId, id }) => ({ id: enquiryId || id }),
  fetchRecord: repairYardParityInfoGetOneById,
  // Lifts the fields of `info` to the top level, where the cells look for them. The order matters:
  // `id`, `workFlowId` and `details` come after the spread and so replace fields of the same name
  // in `info`.
  transform: ({ info, details, enquiryId, workFlowId }: Data) => ({
    ...info,
    id: enquiryId,
    workFlowId,
    details,
  }),
  approvalButtons: noButtons,
  followUps: ['planRepairQuotationDetail', 'parityMoneyDetail'],
  tabs: [
    basicsTab(
      [
        ['cg.spareParity.parityNo', 'parityNo'],
        ['wb.plan.vesselName', 'vesselName'],
      ],
      {
        title: 'common.basicInfo',
        status: 'status',
        after: [
          filesCell('appendixFlag'),
          heading('cg.spareParity.quotationInformation'),
          childCards('details', quotation),
        ],
      },
    ),
  ],
})
