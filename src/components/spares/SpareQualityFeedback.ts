/*
 * Builds the list and detail screens for quality feedback on spare parts and on materials. The two
 * kinds share one list layout and one tab of particulars, and differ in their calls, options,
 * routes and the cards for their lines. A row of the list opens the detail route of its kind,
 * where the fetched record passes through withLines before the tabs show it. The result of an
 * evaluation is worded in one place, which serves the filter, the list card and the cards of the
 * lines.
 */
import type { Call, Data } from '@/api/call'
import {
  materialQualityFeedbackGetDetail,
  materialQualityFeedbackGetOperateHis,
  materialQualityFeedbackGetPage,
  materialQualityFeedbackStatusOptions,
  materialSupplierOptions,
  spareQualityFeedbackGetDetail,
  spareQualityFeedbackGetOperateHis,
  spareQualityFeedbackGetPage,
  spareQualityFeedbackStatusOptions,
  spareSupplierOptions,
} from '@/api/stores'
import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { withoutReapplying } from '@/shared/approval/approvalMethods'
import type { Card } from '@/shared/cells/card'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { isFilled } from '@/shared/forms/checks'
import { chips, dateRange, departments, search, statuses, type Filter } from '@/shared/lists/filters'
import { reviewQueue } from '@/shared/lists/queues'
import type { Options } from '@/shared/lists/useOptions'
import { screenButtons } from '@/shared/records/screenButtons'
import { approvalHistory, operationsByWorkflow } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, lineGroups, remark, type LineGroups, type RecordTab } from '@/shared/records/sections'
import { isSet } from '@/utils/isSet'
import { billStatus, shipMenu, storeList } from './bills'
import { files, quantity } from './lines'

/**
 * The keys are strings because they do two jobs: the filter sends them as the values of its chips,
 * and result picks its text by them. Their order is also the order of the chips, with qualified
 * first.
 */
const results = {
  true: 'sparesSupplement.qualityFeedback.qualified',
  false: 'sparesSupplement.qualityFeedback.unqualified',
} satisfies Record<string, MessageKey>
/**
 * The check with isFilled has to come first. Without it, a record that has no evaluation yet would
 * fall through to isSet and could read as unqualified. Such a record gives undefined instead, and
 * the caller decides what to show.
 */
const result = ({ evaluateResult }: Data) =>
  isFilled(evaluateResult) ? t(isSet(evaluateResult) ? results.true : results.false) : undefined

/** The usual filter for departments, but for every user it starts with all departments. */
const department: Filter = { ...departments('ma.department'), initial: { deptId: '' }, resetTo: { deptId: '' } }

/**
 * What differs between the two lists. The filters, the lines of the card and their labels are
 * fixed in feedback, so a change there reaches both screens.
 */
interface Feedback {
  title: MessageKey
  fetchPage: Call
  suppliers: Options
  statuses: Options
  opens: RouteName
}

/**
 * The status options stay in kind, because a local variable called statuses would hide the
 * imported filter function that the list of filters calls. The chips get a function instead of a
 * ready array, so their texts are translated when chips calls it. A row needs no mapping here:
 * opens is passed on as a plain route name, unlike in the lists that build a route from an id of
 * their own.
 */
const feedback = ({ title, fetchPage, suppliers, opens, ...kind }: Feedback) =>
  storeList({
    title,
    fetchPage,
    filters: [
      search('sparesSupplement.qualityFeedback.placeHolder', { initial: {} }),
      reviewQueue(),
      shipMenu,
      department,
      chips('evaluateResult', 'sparesSupplement.qualityFeedback.evaluationResults', () =>
        Object.entries(results).map(([value, text]) => ({ text: t(text), value })),
      ),
      chips('supplierId', 'bj.deviceManual.vendorName', suppliers),
      statuses(kind.statuses, 'queryStatus'),
      dateRange('startMakeDate', 'endMakeDate', 'sparesSupplement.qualityFeedback.evaluationDate'),
    ],
    card: {
      title: raw('evaluateContent'),
      lines: [
        ['cg.pSparepart.sparepartList.vesselName', 'vesselName'],
        ['sparesSupplement.qualityFeedback.qualityFeedbackNo', 'qualityFeedbackNo'],
        ['bj.deviceManual.vendorName', 'supplier'],
        ['sparesSupplement.qualityFeedback.evaluator', 'appraiser'],
        beside(
          ['sparesSupplement.qualityFeedback.evaluationResults', result],
          ['sparesSupplement.qualityFeedback.evaluationDate', 'evaluateDate'],
        ),
      ],
      status: ['zs.common.status', billStatus('status')],
    },
    opens,
  })

/** The ships' feedback on the quality of delivered spare parts. */
export const SpareQualityFeedback = feedback({
  title: 'sparesSupplement.qualityFeedback.qualityFeedback',
  fetchPage: spareQualityFeedbackGetPage,
  suppliers: spareSupplierOptions,
  statuses: spareQualityFeedbackStatusOptions,
  opens: 'SpareQualityFeedbackDetail',
})

/**
 * Uses the same labels as the spare parts list, even those with keys under sparesSupplement, so
 * rewording one of them changes both screens. Suppliers and statuses come from the calls for
 * materials.
 */
export const MaterialQualityFeedback = feedback({
  title: 'materialSupplement.materialQualityFeedback',
  fetchPage: materialQualityFeedbackGetPage,
  suppliers: materialSupplierOptions,
  statuses: materialQualityFeedbackStatusOptions,
  opens: 'MaterialQualityFeedbackDetail',
})

/**
 * Nothing here depends on the record, so one constant serves both detail screens, and a field
 * added here appears in both. The remark and the files go in after, which places them behind the
 * listed fields.
 */
const particulars = basicsTab(
  [
    ['sparesSupplement.qualityFeedback.qualityFeedbackNo', 'qualityFeedbackNo'],
    ['bj.apply.vesselName', 'vesselName'],
    ['login.registerDepartment', 'deptName'],
    ['bj.deviceManual.vendorName', 'supplier'],
    ['bj.ship.supplyDate', 'shipSupplyDate'],
    ['bj.ship.supplyPlace', 'shipSupplyPlace'],
    ['bj.ship.acceptUser', 'acceptor'],
    ['sparesSupplement.qualityFeedback.evaluator', 'appraiser'],
    ['sparesSupplement.qualityFeedback.evaluationDate', 'evaluateDate'],
    ['sparesSupplement.qualityFeedback.supplyTotalEval', 'egesValue'],
    ['sparesSupplement.qualityFeedback.comment', 'comment'],
  ],
  {
    status: false,
    after: [remark('remark', 'cost.monthlyBudget.remarks'), filesCell('appendixId', 'oil.common.file')],
  },
)

/**
 * The lines are nested in two levels: the record holds groups in details, and a group holds its
 * lines in children. A record with two groups of three lines and one line therefore gives two
 * headings and four cards. The parameter type admits just the heading and the card, since the
 * field names are the same for both kinds.
 */
const feedbackTab = (lines: Pick<LineGroups, 'heading' | 'card'>): RecordTab => ({
  title: 'sparesSupplement.qualityFeedback.feedbackDetails',
  sections: [lineGroups({ groups: 'details', lines: 'children', ...lines })],
})

/**
 * Heading of a group of spare parts. The other spare part screens import a heading of the same
 * name from './lines', but this one is separate and reads fields such as equipmentName and
 * factoryNumber, so a change there has no effect here.
 */
const device: Card = {
  title: ['cg.cgsparedetail.devicename', 'equipmentName'],
  lines: [
    ['cg.cgsparedetail.leavefaccode', 'factoryNumber'],
    ['cg.cgsparedetail.devicemodel', 'equipmentModel'],
    ['bj.deviceManual.manufacturer', 'manufacturer'],
  ],
}

/**
 * A line without a result shows a dash, because result gives undefined for it and the cell
 * replaces that with '-'. The fallback belongs in this cell and not in result, as the list card
 * uses result without it.
 */
const sparePart: Card = {
  title: ['bj.addApplyDetailTable.spName', 'sparePartName'],
  lines: [
    ['bj.deviceManual.specification', 'specification'],
    beside(
      ['sparesSupplement.delivery.systemNumber', 'systemCode'],
      ['bj.addApplyDetailTable.partsDeviceName', 'partsName'],
    ),
    beside(['bj.deviceManual.spCode', 'sparePartNo'], ['bj.addApplyDetailTable.purBrandId', 'purchaseBrand']),
    beside(['common.unitPrice', 'unit'], ['navigation.shipSupply.inStoreQuantity', 'shipSupplyNum']),
    beside(
      ['sparesSupplement.qualityFeedback.evaluationResults', (line) => result(line) ?? '-'],
      ['sparesSupplement.qualityFeedback.unqualifiedQuantity', 'unqualifiedNum'],
    ),
    ['bj.deviceManual.locationId', 'storehouse'],
    files,
    ['common.remark', 'remark'],
  ],
}

/**
 * A heading with a title and no lines, because a group of materials is described by its type
 * alone. The spelling materielType is the field name in the record and must stay as it is.
 */
const materialType: Card = { title: ['bj.deviceSort.contractContent', 'materielType'] }

/**
 * Differs from the card for spare parts in two ways that are easy to miss: the unqualified
 * quantity goes through quantity, and the result has no dash as a fallback, so a line without an
 * evaluation hands undefined to the cell.
 */
const material: Card = {
  title: ['cg.materialPurchase.materialName', 'materielName'],
  lines: [
    ['bj.deviceManual.specification', 'specification'],
    beside(['common.unitPrice', 'unit'], ['bj.addApplyDetailTable.purBrandId', 'purchaseBrand']),
    beside(
      ['navigation.shipSupply.inStoreQuantity', 'shipSupplyNum'],
      ['sparesSupplement.qualityFeedback.unqualifiedQuantity', quantity('unqualifiedNum')],
    ),
    beside(['sparesSupplement.qualityFeedback.evaluationResults', result], files),
    ['bj.deviceManual.locationId', 'storehouse'],
    ['bj.inventory.changeExplain', 'explain'],
    ['common.remark', 'remark'],
  ],
}

/**
 * Both detail screens share this one set of buttons, so a change to it applies to spare parts and
 * materials alike.
 */
const approvalButtons = screenButtons(withoutReapplying)

/**
 * In histories the operations are spread after approvalHistory, so where both define the same key,
 * the entry for the operations wins. Keep this order when adding to it.
 */
export const SpareQualityFeedbackDetail = recordDetail({
  title: 'sparesSupplement.qualityFeedback.qualityFeedbackDetail',
  fetchRecord: spareQualityFeedbackGetDetail,
  transform: withLines,
  histories: { ...approvalHistory, ...operationsByWorkflow(spareQualityFeedbackGetOperateHis) },
  approvalButtons,
  tabs: [particulars, feedbackTab({ heading: device, card: sparePart })],
})

/**
 * Mirrors the detail screen for spare parts with the calls for materials. The heading and the card
 * must be exchanged together, since both read field names that belong to this kind of record.
 */
export const MaterialQualityFeedbackDetail = recordDetail({
  title: 'materialSupplement.materialQualityFeedbackDetail',
  fetchRecord: materialQualityFeedbackGetDetail,
  transform: withLines,
  histories: { ...approvalHistory, ...operationsByWorkflow(materialQualityFeedbackGetOperateHis) },
  approvalButtons,
  tabs: [particulars, feedbackTab({ heading: materialType, card: material })],
})
