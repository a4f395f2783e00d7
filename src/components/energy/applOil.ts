/*
 * Lists requests for fuel and shows one of them. The card opens the detail by its name alone, and
 * params there renames the id for the call. The detail has the basics with the approval state in
 * its first tab, and a card for each entry of oilDetails in its second.
 */
import type { Data } from '@/api/call'
import { oilBunkeringApplyOne, oilBunkeringApplyPage, oilBunkeringApplyStatusOptions } from '@/api/energy'
import { purchaseShipOptions } from '@/api/shared'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards } from '@/shared/records/sections'
import { remarkAndFiles } from './remarkAndFiles'
import { shipOils } from './shipOils'

/** The ships' requests for fuel. */
export const applOil = recordList({
  title: 'energy.applyOil',
  fetchPage: oilBunkeringApplyPage,
  query: { orderColunm: '', order: '' },
  filters: [
    search('energy.message01', { initial: {} }),
    workQueue('statusType'),
    menu('vesselId', purchaseShipOptions),
    chips('oilNameId', 'energy.NameBrandOil', shipOils),
    statuses(oilBunkeringApplyStatusOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'oilNameAndMark',
    lines: [
      ['cw.cost.bill', 'billNo'],
      beside(['navigation.shipSupply.shipName', 'vesselName'], ['insp.own.voyage', 'voyageNumber']),
      beside(['cg.applydetails.applUserName', 'applicant'], ['cg.applydetails.applOperateDate', 'applyDate']),
    ],
    status: approvalState('statusName'),
  },
  opens: 'applOilDetail',
})

/**
 * The approval state comes from statusName, the same field as on the list's card. In the second
 * tab beside pairs two values on a line, and the last line of an oil's card is a function because
 * it joins two fields into one text. Each part falls back to 0 on its own: an outStoreQuantity of
 * 12 without a recordMemo gives 0/12.
 */
export const applOilDetail = recordDetail({
  title: 'energy.applyOilDetail',
  fetchRecord: oilBunkeringApplyOne,
  // The screen knows the request by id, while the call takes it as oilBunkeringApplyId: an id of 7
  // becomes { oilBunkeringApplyId: 7 }. Other values in the query aren't passed on by this
  // function.
  params: ({ id }) => ({ oilBunkeringApplyId: id }),
  tabs: [
    basicsTab(
      [
        ['energy.odd', 'billNo'],
        ['navigation.shipSupply.shipName', 'vesselName'],
        ['insp.own.voyage', 'voyageNumber'],
        ['navigation.application.applUserName', 'applicant'],
        ['cg.applydetails.applOperateDate', 'applyDate'],
        ['cg.oilPurchase.expectedInstallation', 'bunkeringDate'],
        ['cg.oilPurchase.expectedLocation', 'bunkeringAddress'],
      ],
      { status: approvalState('statusName'), after: remarkAndFiles },
    ),
    {
      title: 'energy.productInformation',
      sections: [
        childCards('oilDetails', {
          title: ['energy.oilName', 'oilName'],
          lines: [
            beside(['energy.mark', 'oilMarkReal'], ['energy.unit', 'oilUnitName']),
            beside(
              ['energy.totalQuantityVesselStock', 'totalStockNumber'],
              ['energy.theNumberApplication', 'applyNumber'],
            ),
            beside(['energy.approvalNumber', 'applyNumber'], ['energy.LastLoadingDate', 'lastBunkeringDate']),
            ['cg.sparePurchase.remark', (oil: Data) => `${oil.recordMemo || 0}/${oil.outStoreQuantity || 0}`],
          ],
        }),
      ],
    },
  ],
})
