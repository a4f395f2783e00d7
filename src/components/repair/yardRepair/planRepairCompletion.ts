/*
 * Declares two screens for finished yard repairs: a filtered list and the single record that a
 * card leads to. The list gives its target as the string 'planRepairCompletionDetail', which
 * repeats the name of the second export, so a change to one name has to be made in both places.
 * The list builds its cards from a page of rows, while the detail fetches its own record and
 * passes it through withLines before the tabs read it.
 */
import {
  repairYardCompletionInfoGetOneById,
  repairYardCompletionInfoGetPageBy,
  repairYardCompletionStatusOptions,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { fileCount } from '@/shared/cells/fileCount'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { dateOnly } from '@/shared/cells/values'
import { dateRange, search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark, when } from '@/shared/records/sections'
import { repairQueue, shipMenu, unsorted } from '../filters'

/** The work that yards have completed, with their documents. */
export const planRepairCompletionList = recordList({
  title: 'rp.temporaryRepair.completionDetail',
  fetchPage: repairYardCompletionInfoGetPageBy,
  query: { ...unsorted, repairerId: '' },
  filters: [
    search('rp.temporaryRepair.completionPlaceHolder'),
    repairQueue,
    shipMenu,
    statuses(repairYardCompletionStatusOptions),
    dateRange('startDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['rp.temporaryRepair.completionNo', 'parityNo'],
      ['rp.repairUnit', 'shipYard'],
      beside(...createdBy('makeUser', dateOnly('makeDate'))),
      fileCount('cg.oilPurchase.appendix', 'appendixFlag'),
    ],
    status: approvalState(),
  },
  opens: 'planRepairCompletionDetail',
})

/**
 * The second tab works on the `details` of the record that withLines returns, so replacing the
 * transform affects both the tab's visibility and its cards.
 */
export const planRepairCompletionDetail = recordDetail({
  title: 'rp.temporaryRepair.completionDetail',
  fetchRecord: repairYardCompletionInfoGetOneById,
  transform: withLines,
  tabs: [
    basicsTab(
      [
        ['rp.temporaryRepair.completionNo', 'parityNo'],
        ['rp.vesselName', 'vesselName'],
        ...createdBy('makeUser', 'makeDate'),
      ],
      {
        status: approvalState(),
        after: [remark('remark'), filesCell('appendixFlag', 'rp.temporaryRepair.engineeringData')],
      },
    ),
    {
      title: 'rp.repairUnit',
      // A missing `details` hides the tab, but an empty array is truthy and keeps it. The
      // condition on the cards below reads `details.length` without a null check and so depends on
      // this test.
      shown: ({ details }) => !!details,
      sections: when(({ details }) => details.length, [
        childCards('details', {
          title: 'repairUnit',
          lines: [
            ['rp.planRepair.repairUnitType', 'repairUnitType'],
            fileLink('rp.temporaryRepair.completionList', 'appendixFlag'),
          ],
        }),
      ]),
    },
  ],
})
