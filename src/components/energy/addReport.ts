/*
 * Lists reports of fuel taken on and shows one of them. A card hands its id to the detail under
 * the name oilBunkeringReportId, and the detail turns it back into the id that its call gets. The
 * second tab goes two levels down: a heading for each oil in oilDetails, and under it the tank
 * cards from that oil's oilIosList.
 */
import { oilBunkeringReportOne, oilBunkeringReportPage, oilBunkeringReportStatusOptions } from '@/api/energy'
import { approvalState } from '@/shared/cells/approvalState'
import { chips, dateRange, search, shipFilter, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, lineGroups } from '@/shared/records/sections'
import { shipOils } from './shipOils'

/** Reports of the fuel that ships have taken on. */
export const addReport = recordList({
  title: 'energy.addTheReport',
  fetchPage: oilBunkeringReportPage,
  filters: [
    search('sea.applUserNameNo'),
    workQueue('statusType', '0'),
    shipFilter(),
    chips('oilNameId', 'energy.NameBrandOil', shipOils, { initial: {} }),
    statuses(oilBunkeringReportStatusOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: ['navigation.shipSupply.shipName', 'vesselName'],
    lines: [
      ['insp.own.voyage', 'voyageNumber'],
      ['cw.cost.bill', 'billNo'],
      ['energy.oilSupplyParty', 'oilSupplierName'],
      ['energy.installationDate', 'bunkeringDate'],
    ],
    status: approvalState('statusName'),
  },
  // A row with id 7 opens the detail with oilBunkeringReportId 7. The name has to match the one
  // that params reads in addReportDetail.
  opens: ({ id }) => ({ name: 'addReportDetail', query: { oilBunkeringReportId: id } }),
})

export const addReportDetail = recordDetail({
  title: 'energy.addTheReportDetail',
  fetchRecord: oilBunkeringReportOne,
  // The name used by the list wins, and a plain id is the fallback if the first is null or
  // undefined. An empty string is neither, so ?? would keep it and not turn to id.
  params: ({ oilBunkeringReportId, id }) => ({ id: oilBunkeringReportId ?? id }),
  tabs: [
    basicsTab(
      [
        ['energy.odd', 'billNo'],
        ['navigation.shipSupply.shipName', 'vesselName'],
        ['insp.own.voyage', 'voyageNumber'],
        ['cg.applydetails.applUserName', 'applicant'],
        ['cg.applydetails.applOperateDate', 'applyDate'],
        ['energy.addLocation', 'roadstead'],
        ['energy.oilSupplyParty', 'oilSupplierName'],
        ['energy.installationDate', 'bunkeringDate'],
        ['energy.bargeName', 'bargeName'],
      ],
      { status: approvalState('statusName'), after: [] },
    ),
    {
      title: 'energy.productInformation',
      sections: [
        lineGroups({
          groups: 'oilDetails',
          heading: { title: ['energy.oilName', 'oilName'] },
          lines: 'oilIosList',
          card: {
            title: ['energy.nameOilTank', 'tankName'],
            lines: [
              ['energy.additionalQuantityTons', 'stockTotalWeight'],
              ['cg.sparePurchase.remark', 'recordMemo'],
            ],
          },
        }),
      ],
    },
  ],
})
