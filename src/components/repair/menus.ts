/*
 * Builds the menu screens of the repair section: a home menu and the three submenus it opens. A
 * submenu's `keys` serve as the `key` of its cell on the home menu, so the submenus have to be
 * defined before `repairHome`, which reads them while the module loads. Cells wrapped in
 * `withCount` also carry a function that asks the server how many records are pending, through
 * page calls such as those the lists use. The cells name the screens they open as plain strings,
 * so renaming a screen means changing its cell too.
 */
import type { Call } from '@/api/call'
import {
  repairSelfApplyInfoGetPageByCondition,
  repairServChargeApproveInfoGetPageByCondition,
  repairYardApplyInfoGetPageBy,
  repairYardCompletionInfoGetPageBy,
  repairYardOfferInfoGetPageByCondition,
  repairYardParityInfoGetPageBy,
  repairYardSettlementInfoGetPageByCondition,
} from '@/api/repair'
import { menuScreen, type MenuCell } from '@/shared/menus/menuScreen'
import type { PageResult } from '@/utils/request'
import { userInfo } from '@/utils/session'

/** Adds the number of pending records to a cell. `queueField` is the field of the list's work queue. */
function withCount(cell: MenuCell, page: Call<PageResult>, queueField = 'statusFlagArr'): MenuCell {
  // Only the total of the answer is used, so the first page is enough. The company is read from
  // the session at each call, not when the menus are built. With `queueField` 'searchType' the
  // request holds `searchType: '1'` and no `statusFlagArr`.
  const fetchPending = () => page({ compId: userInfo().compId, [queueField]: '1', currentPage: 1, pageSize: 10 })
  // The cell is copied, and `count` sends no request until it is called. An answer without data
  // gives undefined rather than 0, while a failed request rejects to whoever called `count`.
  return { ...cell, count: async () => (await fetchPending()).data?.total }
}

/**
 * The first cell has to count by 'searchType', the field that the work queue filter of the
 * `singleProject` list is given as well; the second keeps the default field.
 */
export const selfStudyHome = menuScreen({
  title: 'rp.selfStudy.selfStudy',
  cells: [
    withCount(
      { title: 'rp.selfStudy.singleProject', opens: 'singleProject', key: 'RepairSelfApplyInfo-View' },
      repairSelfApplyInfoGetPageByCondition,
      'searchType',
    ),
    withCount(
      { title: 'rp.selfStudy.serviceApproval', opens: 'serviceApproval', key: 'RepairServApprove-Review' },
      repairServChargeApproveInfoGetPageByCondition,
    ),
  ],
})

/**
 * These cells have no `count`, so this menu defines no requests for pending records.
 */
export const temporaryRepairMenu = menuScreen({
  title: 'rp.temporaryRepair.temporaryRepair',
  cells: [
    { title: 'navigation.shipSupply.applicationForm', opens: 'temporaryRepairApplyList', key: 'RepairVoyageAppl-View' },
    { title: 'button.quotation', opens: 'temporaryQuotationList', key: 'RepairVoyageOfferInfo-View' },
    { title: 'rp.temporaryRepair.completionList', opens: 'temporaryCompletionList', key: 'RepairVoyageComplete-View' },
    { title: 'route.statement', opens: 'temporaryStatementList', key: 'RepairVoyageSettlement-View' },
  ],
})

/**
 * The quotation cell counts by 'queryType', while the other four rely on the default field of
 * `withCount`.
 */
export const planRepairMenu = menuScreen({
  title: 'rp.planRepair.planRepair',
  cells: [
    withCount(
      { title: 'rp.selfStudy.singleProject', opens: 'planRepairSingleProject', key: 'RepairYardApplyInfo-Review' },
      repairYardApplyInfoGetPageBy,
    ),
    withCount(
      { title: 'button.quotation', opens: 'planRepairQuotation', key: 'RepairYardOfferInfo-View' },
      repairYardOfferInfoGetPageByCondition,
      'queryType',
    ),
    withCount(
      { title: 'rp.planRepair.comparison', opens: 'planRepairComparisonSelection', key: 'RepairYardParityInfo-View' },
      repairYardParityInfoGetPageBy,
    ),
    withCount(
      { title: 'rp.temporaryRepair.completionList', opens: 'planRepairCompletionList', key: 'RepairYardCompletionInfo-View' },
      repairYardCompletionInfoGetPageBy,
    ),
    withCount(
      { title: 'route.statement', opens: 'planRepairStatementList', key: 'RepairYardSettlement-View' },
      repairYardSettlementInfoGetPageByCondition,
    ),
  ],
})

/**
 * The first three cells take over the keys of a whole submenu, so a cell added to a submenu needs
 * no change here. The last three open a screen directly and name a single key.
 */
export const repairHome = menuScreen({
  title: 'route.shipRepairManagement',
  cells: [
    { title: 'rp.selfStudy.selfStudy', opens: 'selfStudyHome', key: selfStudyHome.keys, icon: 'wrench' },
    { title: 'rp.temporaryRepair.temporaryRepair', opens: 'temporaryRepairMenu', key: temporaryRepairMenu.keys, icon: 'ship' },
    { title: 'rp.planRepair.planRepair', opens: 'planRepairMenu', key: planRepairMenu.keys, icon: 'dock' },
    { title: 'rp.planRepair.engineeringDatabase', opens: 'engineeringDatabase', key: 'RepairProjectData-Review', icon: 'book' },
    { title: 'rp.planRepair.repairSummary', opens: 'repairSummary', key: 'RepairFeedback-Review', icon: 'forms' },
    { title: 'rp.planRepair.yearRepairPlan', opens: 'yearRepairPlan', key: 'RepairAnnualPlan-Review', icon: 'log' },
  ],
})
