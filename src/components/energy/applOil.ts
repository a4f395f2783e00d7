import type { Data } from '@/api/call'
import { oilBunkeringApplyOne, oilBunkeringApplyPage, oilBunkeringApplyStatusOptions } from '@/api/energy'
import { shipOptions } from '@/api/shared'
import { approvalState } from '@/shared/cells/approvalState'
import { applicant } from '@/shared/cells/whoAndWhen'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, childCards } from '@/shared/records/sections'
import { ending } from './ending'
import { shipOils } from './shipOils'

/** What fuel the ships ask for. */
export const applOil = recordList({
  title: 'energy.applyOil',
  page: oilBunkeringApplyPage,
  query: { orderColunm: '', order: '' },
  filters: [
    search('word.noShipOrVoyage', { start: {} }),
    workQueue('statusType'),
    menu('vesselId', shipOptions),
    chips('oilNameId', 'energy.NameBrandOil', shipOils),
    statuses(oilBunkeringApplyStatusOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'oilNameAndMark',
    lines: [
      ['energy.receiptNumber', 'billNo'],
      [
        ['word.ship', 'vesselName'],
        ['word.voyage', 'voyageNumber'],
      ],
      applicant('applicant'),
    ],
    status: approvalState('statusName'),
  },
  opens: 'applOilDetail',
})

export const applOilDetail = recordDetail({
  title: 'energy.applyOilDetail',
  record: oilBunkeringApplyOne,
  asks: ({ id }) => ({ oilBunkeringApplyId: id }),
  tabs: [
    basics(
      [
        ['energy.receiptNumber', 'billNo'],
        ['word.ship', 'vesselName'],
        ['word.voyage', 'voyageNumber'],
        ...applicant('applicant'),
        ['energy.expectedBunkeringDate', 'bunkeringDate'],
        ['energy.expectedBunkeringPlace', 'bunkeringAddress'],
      ],
      { status: approvalState('statusName'), after: ending },
    ),
    {
      title: 'energy.productInformation',
      sections: [
        childCards('oilDetails', {
          title: ['energy.oilName', 'oilName'],
          lines: [
            [
              ['energy.grade', 'oilMarkReal'],
              ['word.unit', 'oilUnitName'],
            ],
            [
              ['energy.totalQuantityVesselStock', 'totalStockNumber'],
              ['energy.theNumberApplication', 'applyNumber'],
            ],
            [
              ['energy.approvalNumber', 'applyNumber'],
              ['energy.LastLoadingDate', 'lastBunkeringDate'],
            ],
            ['word.remarks', (oil: Data) => `${oil.recordMemo || 0}/${oil.outStoreQuantity || 0}`],
          ],
        }),
      ],
    },
  ],
})
