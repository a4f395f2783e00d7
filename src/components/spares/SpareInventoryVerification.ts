/*
 * Shows the counts of a ship's store as two lists with their detail pages, one pair for spare
 * parts and one for materials. `stockChecks` holds what the lists have in common, and each passes
 * its own call, query, status filter and detail screen. A card hands `checkId` to the detail as
 * the route's `id`. The detail pages share the basics tab and the way buttons are built, but have
 * their own history call and cards for the counted lines.
 */
import type { Call } from '@/api/call'
import {
  materialInventoryVerificationGetDetail,
  materialInventoryVerificationGetOperateHis,
  materialInventoryVerificationGetPage,
  materialInventoryVerificationStatusOptions,
  spareInventoryVerificationGetDetail,
  spareInventoryVerificationGetOperateHis,
  spareInventoryVerificationGetPage,
  spareInventoryVerificationStatusOptions,
} from '@/api/stores'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { byTask } from '@/shared/approval/approvalMethods'
import type { Card } from '@/shared/cells/card'
import { beside, type Cell } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { dateRange, departments, search, statuses, type Filter, type Query } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { screenButtons } from '@/shared/records/screenButtons'
import { approvalHistory, operationsBy } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab } from '@/shared/records/sections'
import { billBasicsOptions, billStatus, billWithId, shipMenu, storeList } from './bills'
import { device, linesTab, materialType, quantity, sparePartWith } from './lines'

/**
 * What differs between the two lists. `statuses` is a finished filter, not just its options,
 * because the spare parts list names the query field for it and the materials list takes the
 * default one.
 */
interface StockChecks {
  title: MessageKey
  fetchPage: Call
  query: Query
  statuses: Filter
  opens: RouteName
}

/**
 * `kind` is left with `statuses` alone, which keeps it from hiding the imported function of that
 * name. `query` is spread last, so a list can override the empty dates. The date filter writes
 * `bDate` and `eDate`, which are separate from `startDate` and `endDate`.
 */
const stockChecks = ({ title, fetchPage, query, opens, ...kind }: StockChecks) =>
  storeList({
    title,
    fetchPage,
    query: { startDate: '', endDate: '', ...query },
    filters: [
      search('bj.deviceManual.deviceInventory'),
      workQueue(),
      shipMenu,
      departments('ma.department'),
      kind.statuses,
      dateRange('bDate', 'eDate', 'bj.inventory.checkDate', { initial: {} }),
    ],
    card: {
      title: raw('title'),
      lines: [
        ['cg.pSparepart.sparepartList.vesselName', raw('vesselName')],
        ['bj.inventory.checkNo', raw('checkNo')],
        beside(['bj.inventory.checkUserName', raw('checkUserName')], ['bj.inventory.checkDate', raw('checkDate')]),
        ['bj.inventory.checkContent', raw('checkContent')],
      ],
      status: ['zs.common.status', billStatus()],
    },
    // The id is in `checkId`, so the route is built by hand. The detail pages name the same field
    // in `billWithId`.
    opens: ({ checkId }) => ({ name: opens, query: { id: checkId } }),
  })

/** The results of counting a ship's store. */
export const SpareInventoryVerification = stockChecks({
  title: 'sparesSupplement.sparePartsInventoryVerification',
  fetchPage: spareInventoryVerificationGetPage,
  query: { orderColunm: 'checkDate', order: 'descending' },
  statuses: statuses(spareInventoryVerificationStatusOptions, 'queryStatus'),
  opens: 'SpareInventoryVerificationDetail',
})

/**
 * Sends no sort column or order, whereas the spare parts list asks for the latest check date
 * first.
 */
export const MaterialInventoryVerification = stockChecks({
  title: 'ma.maInventoryVerification',
  fetchPage: materialInventoryVerificationGetPage,
  query: { queryStatus: '', orderColunm: '', order: '' },
  statuses: statuses(materialInventoryVerificationStatusOptions),
  opens: 'MaterialInventoryVerificationDetail',
})

/**
 * The extra cells go between the check date and the title. Spare parts pass none, and the empty
 * default then adds nothing.
 */
const particulars = (materialTypes: Cell[] = []) =>
  basicsTab(
    [
      ['bj.inventory.checkNo', 'checkNo'],
      ['common.vessel', 'vesselName'],
      ['cg.pSparepart.sparepartList.deptName', 'deptName'],
      ['bj.inventory.checkUserName', 'checkUserName'],
      ['bj.inventory.checkDate', 'checkDate'],
      ...materialTypes,
      ['bj.inventory.checkTitle', 'title'],
    ],
    billBasicsOptions,
  )

/**
 * Passes lines without a title, unlike `material` below, which is a whole card. The changed
 * quantity is read from the row, not worked out here from the stock and the count.
 */
const sparePart = sparePartWith([
  beside(['cg.cgsparedetail.spCode', 'spCode'], ['bj.deviceManual.brandName', 'brandName']),
  beside(
    ['bj.deviceManual.measurementUnit', 'measurementUnit'],
    ['bj.location.inventoryQuantity', quantity('inventoryQuantity')],
  ),
  beside(
    ['bj.inventory.storeQuantity', quantity('storeQuantity')],
    ['bj.location.changeQuantity', quantity('changeQuantity')],
  ),
  ['bj.location.locationId', 'locationName'],
  ['bj.location.remark', 'remark'],
])

/**
 * Has one line more than the spare part's card, the explanation of the change, which comes from
 * `maDescription`.
 */
const material: Card = {
  title: ['cg.cgsmadetail.materialName', 'materialName'],
  lines: [
    ['bj.deviceManual.specification1', 'specification'],
    beside(['cg.cgsmadetail.materialCode', 'materialCode'], ['bj.deviceManual.measurementUnit', 'measurementUnit']),
    beside(['bj.inventory.storeQuantity', quantity('storeQuantity')], ['bj.deviceManual.brandName', 'brandName']),
    beside(
      ['bj.location.inventoryQuantity1', quantity('inventoryQuantity')],
      ['bj.location.changeQuantity', quantity('changeQuantity')],
    ),
    ['bj.location.locationId', 'locationName'],
    ['bj.inventory.changeExplain', 'maDescription'],
    ['bj.location.remark', 'remark'],
  ],
}

/**
 * The spread makes a new object, so the shared `byTask` stays as it is, and `flag` comes last to
 * replace one that it may have. Both callers pass the route name of their list, not of the detail
 * page.
 */
const buttonsWithRoute = (routeName: RouteName) => screenButtons({ ...byTask, flag: { routeName } })

/**
 * `operations` and `tabs` must come after the spread to take effect. The spread is shallow, so
 * this `tabs` replaces the whole of any `tabs` in `approvalHistory` and isn't merged with it.
 */
export const SpareInventoryVerificationDetail = recordDetail({
  title: 'sparesSupplement.sparePartsInventoryVerificationDetail',
  fetchRecord: spareInventoryVerificationGetDetail,
  transform: billWithId('checkId'),
  histories: {
    ...approvalHistory,
    operations: operationsBy(spareInventoryVerificationGetOperateHis),
    tabs: { operations: 'always' },
  },
  approvalButtons: buttonsWithRoute('SpareInventoryVerification'),
  tabs: [particulars(), linesTab('ma.inventoryDetails', device, sparePart)],
})

/**
 * Differs from the spare parts page in its calls, its route name, the extra cell for the material
 * type and the cards of its lines. A change to how histories are set up belongs in both.
 */
export const MaterialInventoryVerificationDetail = recordDetail({
  title: 'ma.maInventoryVerificationDetail',
  fetchRecord: materialInventoryVerificationGetDetail,
  transform: billWithId('checkId'),
  histories: {
    ...approvalHistory,
    operations: operationsBy(materialInventoryVerificationGetOperateHis),
    tabs: { operations: 'always' },
  },
  approvalButtons: buttonsWithRoute('MaterialInventoryVerification'),
  tabs: [
    particulars([['bj.deviceSort.materielType', 'materielTypeNameConst']]),
    linesTab('ma.inventoryDetails', materialType, material),
  ],
})
