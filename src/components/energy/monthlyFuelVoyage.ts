/*
 * Lists the ships' monthly fuel reports and shows one report in four tabs: basic data, voyages,
 * fuel balances and oil balances. A card opens the detail by its name. When the record arrives,
 * `withShip` copies the ship's id into each fuel before the tabs read the data. The two balance
 * tabs share one card layout and differ only in the line for the quantity added in the month.
 */
import { listOf, type Data } from '@/api/call'
import {
  oilVoyageConsumptionInfoGetInfo,
  oilVoyageConsumptionInfoGetPageByCondition,
  oilVoyageConsumptionInfoMonthOptions,
  oilVoyageConsumptionInfoStatusOptions,
} from '@/api/energy'
import { purchaseShipOptions } from '@/api/shared'
import { approvalState } from '@/shared/cells/approvalState'
import type { Card } from '@/shared/cells/card'
import { createdBy } from '@/shared/cells/createdBy'
import { accent, beside, type Cell, type Line } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { childPanels } from '@/shared/figures/panels'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, cells, childCards, noticeLine, remark, statusLine, within } from '@/shared/records/sections'
import BunkeringsLink from './BunkeringsLink.vue'
import { consumptionCells } from './consumption'

/** A ship's fuel consumption in a month. */
export const monthlyFuelVoyage = recordList({
  title: 'energy.monthlyFuelConsumptionVoyage',
  fetchPage: oilVoyageConsumptionInfoGetPageByCondition,
  query: { orderColunm: '', order: '' },
  filters: [
    search('energy.message01', { initial: {} }),
    workQueue('statusFlagArr'),
    menu('vesselId', purchaseShipOptions),
    chips('oilMonth', 'oil.common.month', oilVoyageConsumptionInfoMonthOptions),
    statuses(oilVoyageConsumptionInfoStatusOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['oil.common.month', 'oilMonth'],
      ['energy.heavyLightFuelConsumptionMonth', 'heavyFlexibleTotal'],
      ['energy.heavyLightOilStockMonth', 'loConstantTotal'],
      beside(...createdBy('fillUser', 'fillDate')),
    ],
    status: approvalState(),
  },
  opens: 'monthlyFuelVoyageDetail',
})

/**
 * The quantity added in the month. The fuel tab sets a link to the single bunkerings beside it,
 * while the oil tab shows it alone.
 */
const bunkeredCell: Cell = ['energy.installationMonth', 'thisVoyageAdd', accent]

/**
 * Builds the card of one fuel or oil. The line for the added quantity is a parameter because it is
 * the only part in which the two tabs differ; it stands between the month's consumption and the
 * adjustment, so the figures run from last month's balance to this month's.
 */
const balanceCard = (bunkeredLine: Line): Card => ({
  title: ['energy.oilName', 'oilName'],
  lines: [
    beside(['cg.oilPurchase.oilMarkReal', 'oilBrand'], ['cg.naviInquiry.unit', 'unit']),
    beside(
      ['energy.lastMonthBalance', 'lastVoyageBalance'],
      ['energy.consumptionMonth', 'thisVoyageOperationConsumption'],
    ),
    bunkeredLine,
    beside(['energy.adjustQuantity', 'thisVoyageOilModified'], ['energy.balanceMonth', 'thisVoyageBalance']),
    ['cg.sparePurchase.remark', 'itemRemark'],
  ],
})

/** Adds the ship's id to each fuel, because the link to the fuel's bunkerings needs the id. */
const withShip = (data: Data): Data => ({
  ...data,
  fuelBalanceSummaries: listOf(data.fuelBalanceSummaries).map((fuel: Data) => ({ ...fuel, vesselId: data.info?.vesselId })),
})

/**
 * The first tab reads its fields from `info` inside the answer, with an empty object where `info`
 * is null or missing; the other tabs read lists at the top level. `withShip` bridges the two
 * levels: from `info.vesselId` 7 and a fuel with id 3 it makes a fuel with id 3 and `vesselId` 7,
 * which are the two values that `recordAddedMonth` sends. The ship's id is written last, so it
 * replaces a `vesselId` that the fuel already has. Without `info`, the fuels get an undefined ship
 * id.
 */
export const monthlyFuelVoyageDetail = recordDetail({
  title: 'energy.monthlyFuelConsumptionVoyageDetail',
  fetchRecord: oilVoyageConsumptionInfoGetInfo,
  transform: withShip,
  followUps: ['recordAddedMonth'],
  tabs: [
    {
      title: 'wb.common.basicInfo',
      sections: within(({ info }) => info ?? {}, [
        statusLine('status'),
        cells([
          ['navigation.shipSupply.shipName', 'vesselName'],
          ['oil.common.month', 'oilMonth'],
          ...createdBy('fillUser', 'fillDate'),
        ]),
        remark('remark'),
        filesCell('appendixArray'),
      ]),
    },
    {
      title: 'energy.voyageInformation',
      sections: [
        noticeLine('energy.message02'),
        childPanels('oilVoyageInformation', {
          title: ['dispatch.common.voyageUnit', raw('voyageName')],
          sections: [cells(consumptionCells)],
        }),
      ],
    },
    {
      title: 'energy.fuelBalanceSummary',
      sections: [childCards('fuelBalanceSummaries', balanceCard(beside(bunkeredCell, BunkeringsLink)))],
    },
    { title: 'energy.oilBalanceSummary', sections: [childCards('oilGreasde', balanceCard(bunkeredCell))] },
  ],
})
