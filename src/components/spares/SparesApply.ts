/*
 * Builds the list and detail screens for requisitions of spare parts and of materials. The list
 * hands the applId of a row to the detail route as id, and the fetched record then passes through
 * billWithId before the tabs use it. The card for spare parts is fixed, whereas the card for
 * materials is a function of the whole requisition, because its title and some of its lines depend
 * on it. Both cards share the badge and the cell with the year's movements.
 */
import type { Call, Data } from '@/api/call'
import {
  materialApplyGetDetail,
  materialApplyGetOperateHis,
  materialApplyGetPage,
  materialApplyStatusOptions,
  spareApplyGetDetail,
  spareApplyGetOperateHis,
  spareApplyGetPage,
  spareApplyStatusOptions,
} from '@/api/stores'
import { localized, type MessageKey, t } from '@/lang'
import type { RouteName } from '@/router/table'
import { approvalState } from '@/shared/cells/approvalState'
import type { Card } from '@/shared/cells/card'
import { beside, type Cell, type Cells } from '@/shared/cells/lines'
import { raw, enumText, type Value } from '@/shared/cells/values'
import { dateRange, departments, search, statuses, type Query } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import type { Options } from '@/shared/lists/useOptions'
import { approvalHistory, operationsBy, operationsByWorkflow } from '@/shared/records/histories'
import { operationsWithDateFirst, person } from '@/shared/records/historyCells'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { billBasicsOptions, billStatus, billWithId, shipMenu, storeList } from './bills'
import { device, files, linesTab, materialType, materialLabelOf, quantity, sparePartWith } from './lines'

/**
 * What differs between the two lists. The status is a ready value and not a field name, because
 * each kind of requisition works out its status in its own way.
 */
interface Requisitions {
  title: MessageKey
  dateLabel: MessageKey
  fetchPage: Call
  /**
   * Sent with the query as it stands. The spelling orderColunm is part of the request, so it must
   * not be changed here alone.
   */
  order: Query
  statuses: Options
  status: Value
  opens: RouteName
}

/**
 * The options for the status filter stay in kind, so that statuses still means the imported filter
 * function in the body.
 */
const requisitions = ({ title, dateLabel, fetchPage, order, status, opens, ...kind }: Requisitions) =>
  storeList({
    title,
    fetchPage,
    query: order,
    filters: [
      search('bj.deviceManual.devicePlaceholder'),
      workQueue(),
      shipMenu,
      departments('ma.department'),
      statuses(kind.statuses, 'queryStatus'),
      dateRange('bdate', 'edate', dateLabel),
    ],
    card: {
      title: raw('title'),
      lines: [
        ['cg.pSparepart.sparepartList.vesselName', 'vesselName'],
        ['cg.cgsparedetail.sparepartno', 'applNo'],
        beside(
          ['cg.pSparepart.sparepartList.applUserName', 'applUserName'],
          ['cg.applydetails.applOperateDate', 'applOperateDate'],
        ),
        ['cg.pSparepart.sparepartList.sparepartContent', 'deviceName'],
      ],
      status: ['zs.common.status', status],
    },
    // Inside the function, opens is the route name from the parameters and not this property. A
    // row with applId 42 opens that route with id 42 in its query.
    opens: ({ applId }) => ({ name: opens, query: { id: applId } }),
  })

/** The ships' requisitions for spare parts. */
export const SparesApply = requisitions({
  title: 'sparesSupplement.sparePartsApplication',
  dateLabel: 'ma.date',
  fetchPage: spareApplyGetPage,
  order: { orderColunm: 'applOperateDate', order: 'descending' },
  statuses: spareApplyStatusOptions,
  status: billStatus(),
  opens: 'SparesApplyDetail',
})

/**
 * Sends both keys of the order with empty values, whereas the spare parts list asks for the latest
 * applOperateDate first. The status text comes from statusName through localized instead of
 * billStatus.
 */
export const MaterialApply = requisitions({
  title: 'ma.materialAppl',
  dateLabel: 'cg.applydetails.applOperateDate',
  fetchPage: materialApplyGetPage,
  order: { orderColunm: '', order: '' },
  statuses: materialApplyStatusOptions,
  status: approvalState('statusName', localized),
  opens: 'MaterialApplyDetail',
})

/**
 * Kept as a value of its own because particulars uses it twice: as the content of the cell and as
 * the test for whether the cell appears.
 */
const urgency = enumText('applTypeId', { 1: 'bj.deviceManual.normalApplication', 2: 'bj.deviceManual.urgentApplication' })
const type: Cell = ['materialSupplement.applyType', urgency]

/**
 * Takes a function of the requisition, because the urgency is listed just when its code has a
 * text. With applTypeId 2 the line reads as urgent; when urgency yields nothing, the whole line is
 * left out and no empty label remains. The cells passed in go before it, and spare parts pass
 * none.
 */
const particulars = (materialTypes: Cell[] = []) =>
  basicsTab(
    (requisition) => [
      ['cg.cgsparedetail.sparepartno', 'applNo'],
      ['common.vessel', 'vesselName'],
      ['cg.pSparepart.sparepartList.deptName', 'deptNo'],
      ['cg.applydetails.applUserName', 'applUserName'],
      ['cg.applydetails.applOperateDate', 'applOperateDate'],
      ...materialTypes,
      ...(urgency(requisition) ? [type] : []),
      ['cg.applydetails.applPurchase', 'title'],
      ['cg.applydetails.supplyDate', 'demandDate'],
      ['cg.applydetails.supplyPlace1', 'demandPlace'],
    ],
    billBasicsOptions,
  )

/**
 * Holds message keys and not texts, so badge translates them on each call. The codes are object
 * keys, so a displayFlag of 1 finds its entry as a number or as a string.
 */
const badges: Record<string, { text: MessageKey; color: string }> = {
  '1': { text: 'bj.deviceManual.deviceWarning', color: '#c2452f' },
  '2': { text: 'bj.deviceManual.deviceNew', color: '#2f8545' },
}
/**
 * A flag without an entry gives undefined, which means no badge. The declared type of badges
 * doesn't show that a lookup can miss, so the check must stay: without it, reading text would
 * throw for such a line.
 */
const badge: Card['badge'] = ({ displayFlag }) => {
  const definition = badges[displayFlag]
  return definition && { ...definition, text: t(definition.text) }
}

/**
 * Quantity in and quantity out, joined by a slash. Null, undefined and an empty string count as 0,
 * so 5 in and nothing recorded out reads 5/0.
 */
const movedThisYear: Cell = [
  'sparesSupplement.yearInOrOut',
  (line) => `${line.inStoreQuantity || 0}/${line.outStoreQuantity || 0}`,
]

/**
 * The badge is written before the spread, so a badge in the result of sparePartWith would replace
 * it. The array holds just the lines that are particular to requisitions.
 */
const sparePart: Card = {
  badge,
  ...sparePartWith([
    beside(['cg.cgsparedetail.spCode', 'spCode'], ['bj.deviceManual.measurementUnit', 'measurementUnit']),
    beside(movedThisYear, ['bj.addApplyDetailTable.storeQuantity', quantity('storeQuantity')]),
    beside(
      ['bj.addApplyDetailTable.brandId', 'brandName'],
      ['bj.addApplyDetailTable.applQuantity', quantity('applQuantity')],
    ),
    beside(['ma.verifyQuantity', quantity('verifyQuantity')], files),
    ['bj.addApplyDetailTable.remark', 'remark'],
  ]),
}

/** The first approver sets the approved quantities, so they aren't shown to him. */
const showsApprovedQuantities = ({ firstAuditFlag, taskId }: Data) => !(isCode(firstAuditFlag, '1') && taskId)

/**
 * Called with the requisition and not with a single line, so all lines of one requisition get the
 * same layout. If firstAuditFlag is 1 and there is a taskId, the approved quantity is dropped and
 * the files take the row alone; if either is missing, both stand side by side.
 */
function material(requisition: Data): Card {
  // Serves as a label and as a switch: when it's set, it replaces the usual title label, and the
  // line with the material code shrinks to the unit.
  const specialLabel = materialLabelOf([requisition.materielTypeName])
  // Declared apart because it's used in two layouts, alone or beside the material code.
  const unit: Cell = ['cg.cgsmadetail.measurementUnit', 'measurementUnit']
  return {
    badge,
    title: [specialLabel ?? 'cg.cgsmadetail.materialName', 'materialName'],
    lines: [
      ['bj.deviceManual.specification1', 'specification'],
      specialLabel ? unit : beside(['cg.cgsmadetail.materialCode', 'materialCode'], unit),
      beside(
        movedThisYear,
        ['sparesSupplement.vesselOrMaximumStock', (line) => `${line.storeQuantity || 0}/${line.maxQuantity || 0}`],
      ),
      beside(['ma.applyForBrand', 'brandName'], ['bj.addApplyDetailTable.applQuantity', quantity('applQuantity')]),
      showsApprovedQuantities(requisition)
        ? beside(['navigation.shipSupply.checkQuantity', quantity('verifyQuantity')], files)
        : files,
      ['bj.inventory.changeExplain', 'maDescription'],
      ['bj.addApplyDetailTable.remark', 'remark'],
    ],
  }
}

const operations = operationsWithDateFirst
/** The cells of an approval step, with the labels for spare parts. */
const audit: Cells = [
  ['sparesSupplement.auditOpinion', raw('auditOpinion')],
  ['sparesSupplement.auditTime', raw('auditDate')],
  ['sparesSupplement.auditor', person],
]

/**
 * The tab for the operations is set to 'always' after the spreads, so this setting holds over a
 * tabs entry from them. Both histories get their own cells here, as the labels of the approval
 * steps are particular to spare parts.
 */
export const SparesApplyDetail = recordDetail({
  title: 'sparesSupplement.sparePartsApplicationDetail',
  fetchRecord: spareApplyGetDetail,
  transform: billWithId('applId'),
  histories: {
    ...approvalHistory,
    ...operationsByWorkflow(spareApplyGetOperateHis),
    tabs: { operations: 'always' },
    cells: { audit, operations },
  },
  tabs: [particulars(), linesTab('ma.applicationDetails', device, sparePart)],
})

/**
 * Differs from spare parts in its histories: the operations come from operationsBy under a single
 * key, and there are no cells of its own for the approval steps. The particulars gain a line with
 * the type of the materials.
 */
export const MaterialApplyDetail = recordDetail({
  title: 'route.applDetailMa',
  fetchRecord: materialApplyGetDetail,
  transform: billWithId('applId'),
  histories: {
    ...approvalHistory,
    operations: operationsBy(materialApplyGetOperateHis),
    tabs: { operations: 'always' },
    cells: { operations },
  },
  tabs: [
    particulars([['bj.deviceSort.materielType', 'materielTypeName']]),
    linesTab('ma.applicationDetails', materialType, material),
  ],
})
