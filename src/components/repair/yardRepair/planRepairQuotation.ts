/*
 * Declares a list that groups quotations by application, and the detail screen of one quotation.
 * Rows from the server are merged by `applicationNo` before they become cards: rows numbered A, A
 * and B give two cards, the first with two quotations. The card's own lines, such as the end date,
 * come from the first row of its group. The list itself has no `opens`; each quotation on a card
 * leads to the detail with its own id.
 */
import {
  repairYardOfferInfoGetOneById,
  repairYardOfferInfoGetPageByCondition,
  repairYardOfferStatusOptions,
} from '@/api/repair'
import { beside, type Cell, type Line } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { noButtons } from '@/shared/records/screenButtons'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells, filesCell, heading, lineGroups, remark } from '@/shared/records/sections'
import { remainingDaysText } from '@/utils/deadline'
import { amountUnlessZero } from '../amounts'
import { repairDates, shipMenu, unsorted } from '../filters'
import { files, instructions, itemName, quantity, singleItem, unit } from '../itemLines'
import { withItemsByKind, yardWork } from './itemTree'
import { mergedBy, quotationsOnCard } from './quotationsOnCard'

/** The yards' quotations for repairs, with a card for each application. */
export const planRepairQuotation = recordList({
  title: 'button.quotation',
  fetchPage: repairYardOfferInfoGetPageByCondition,
  query: { ...unsorted, shipyardId: '' },
  filters: [
    search('rp.planRepair.quotationPlaceHolder'),
    workQueue(),
    shipMenu,
    statuses(repairYardOfferStatusOptions, 'queryStatus'),
    repairDates('startMakeDate', 'endMakeDate'),
  ],
  cards: mergedBy('applicationNo'),
  card: {
    title: 'vesselName',
    lines: [
      ['rp.itemNumber', raw('applicationNo')],
      ['rp.planRepair.quotatEndTime', raw('offerEndDate')],
      ['rp.planRepair.quotatHaveDate', ({ offerEndDate }) => remainingDaysText(offerEndDate)],
    ],
    more: quotationsOnCard('id', [
      ['cg.oilPurchase.quotationNo', raw('offerNo')],
      ['common.status', raw('statusName')],
    ]),
  },
})

/**
 * The headings of the yard work and of the key projects both use this cell, so a change here shows
 * in two tabs. The basics tab has a separate cell for the same field under another label.
 */
const total: Cell = ['cg.parity.quotesMoney', amountUnlessZero('totalPrice')]
const prices: Line = beside(
  ['cg.sparePurchase.unit', 'unitPrice'],
  ['cg.naviQuotation.subtotal', amountUnlessZero('subtotal')],
)

/**
 * The discount is a percentage that falls back to 100 when Number() gives 0 or NaN. A discount of
 * 85 reads "85%", while 0, null, an empty text or a missing field reads "100%", meaning the full
 * price. The original value is printed, not the converted one, so a text such as "85.0" keeps its
 * form.
 */
export const planRepairQuotationDetail = recordDetail({
  title: 'route.quotesDetailMap',
  fetchRecord: repairYardOfferInfoGetOneById,
  transform: withItemsByKind,
  histories: operationHistory,
  approvalButtons: noButtons,
  tabs: [
    basicsTab(
      [
        ['cg.oilPurchase.quotationNo', 'offerNo'],
        ['rp.vesselName', 'vesselName'],
        ['knowledge.makeAdult', 'makeUser'],
        ['knowledge.makeDate', 'makeDate'],
        ['rp.planRepair.quotatStartDate', 'offerStartDate'],
        ['rp.planRepair.quotatEndDate', 'offerEndDate'],
        ['rp.repairUnit', 'shipyardName'],
      ],
      {
        after: [
          heading('cg.spareParity.quotationInformation'),
          cells([
            ['rp.planRepair.quotatStandard', 'quotationStandard'],
            ['rp.planRepair.cycle', 'cycle'],
            ['rp.planRepair.totalQuotationAmount', amountUnlessZero('totalPrice')],
            ['rp.planRepair.discount', ({ discount }) => `${Number(discount) ? discount : 100}%`],
            ['rp.planRepair.totalMoney', amountUnlessZero('discountTotalPrice')],
          ]),
          remark('remark'),
          filesCell('appendixFlag'),
        ],
      },
    ),
    {
      title: 'cg.sparePurchase.quotationDetail',
      sections: [
        yardWork({ title: ['shipRepairManagement.engineeringCategory', 'projectType'], lines: [total] }, [
          instructions,
          beside(unit, quantity),
          prices,
          files,
        ]),
      ],
    },
    {
      title: 'rp.planRepair.keyProjectsQuotationDetails',
      // Both a missing and an empty `keyProjects` hide this tab, whereas the yard work tab before
      // it has no such condition. The groups keep their `children` here, because lineGroups takes
      // the lines of each department from that field.
      shown: ({ keyProjects }) => !!keyProjects?.length,
      sections: [
        lineGroups({
          groups: 'keyProjects',
          heading: { title: ['login.registerDepartment', 'deptName'], lines: [total] },
          lines: 'children',
          card: { title: itemName, lines: [...singleItem, prices] },
        }),
      ],
    },
  ],
})
