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
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { menu, type MenuCell } from '@/shared/menus/menu'
import { isHaveRule } from '@/utils/permissions'
import type { PageResult } from '@/utils/request'
import { userInfo } from '@/utils/session'

/** A list with the number of its records that wait for the user; `queue` is its field for these. */
const withCount = (
  title: MessageKey,
  opens: RouteName,
  permission: string,
  page: Call<PageResult>,
  queue = 'statusFlagArr',
): MenuCell => {
  const waiting = () => page({ compId: userInfo().compId, [queue]: '1', currentPage: 1, pageSize: 10 })
  const count = async () => (isHaveRule(permission) ? (await waiting()).data?.total : undefined)
  return [title, opens, permission, { count }]
}

/** A menu opens for whoever can open one of its cells. */
const keysOf = (cells: readonly MenuCell[]): string[] => cells.flatMap(([, , permission]) => permission ?? [])

const selfRepair: MenuCell[] = [
  withCount(
    'rp.selfStudy.singleProject',
    'singleProject',
    'RepairSelfApplyInfo-View',
    repairSelfApplyInfoGetPageByCondition,
    'searchType',
  ),
  withCount(
    'rp.selfStudy.serviceApproval',
    'serviceApproval',
    'RepairServApprove-Review',
    repairServChargeApproveInfoGetPageByCondition,
  ),
]
const voyageRepair: MenuCell[] = [
  ['navigation.shipSupply.applicationForm', 'temporaryRepairApplyList', 'RepairVoyageAppl-View'],
  ['button.quotation', 'temporaryQuotationList', 'RepairVoyageOfferInfo-View'],
  ['rp.temporaryRepair.completionList', 'temporaryCompletionList', 'RepairVoyageComplete-View'],
  ['route.statement', 'temporaryStatementList', 'RepairVoyageSettlement-View'],
]
const yardRepair: MenuCell[] = [
  withCount(
    'rp.selfStudy.singleProject',
    'planRepairSingleProject',
    'RepairYardApplyInfo-Review',
    repairYardApplyInfoGetPageBy,
  ),
  withCount(
    'button.quotation',
    'planRepairQuotation',
    'RepairYardOfferInfo-View',
    repairYardOfferInfoGetPageByCondition,
    'queryType',
  ),
  withCount(
    'rp.planRepair.comparison',
    'planRepairComparisonSelection',
    'RepairYardParityInfo-View',
    repairYardParityInfoGetPageBy,
  ),
  withCount(
    'rp.temporaryRepair.completionList',
    'planRepairCompletionList',
    'RepairYardCompletionInfo-View',
    repairYardCompletionInfoGetPageBy,
  ),
  withCount(
    'route.statement',
    'planRepairStatementList',
    'RepairYardSettlement-View',
    repairYardSettlementInfoGetPageByCondition,
  ),
]

export const repairHome = menu({
  title: 'route.shipRepairManagement',
  cells: [
    ['rp.selfStudy.selfStudy', 'selfStudyHome', keysOf(selfRepair), { icon: 'wrench' }],
    ['rp.temporaryRepair.temporaryRepair', 'temporaryRepairMenu', keysOf(voyageRepair), { icon: 'ship' }],
    ['rp.planRepair.planRepair', 'planRepairMenu', keysOf(yardRepair), { icon: 'dock' }],
    ['rp.planRepair.engineeringDatabase', 'engineeringDatabase', 'RepairProjectData-Review', { icon: 'book' }],
    ['rp.planRepair.repairSummary', 'repairSummary', 'RepairFeedback-Review', { icon: 'forms' }],
    ['rp.planRepair.yearRepairPlan', 'yearRepairPlan', 'RepairAnnualPlan-Review', { icon: 'log' }],
  ],
})

export const selfStudyHome = menu({ title: 'rp.selfStudy.selfStudy', cells: selfRepair })
export const temporaryRepairMenu = menu({ title: 'rp.temporaryRepair.temporaryRepair', cells: voyageRepair })
export const planRepairMenu = menu({ title: 'rp.planRepair.planRepair', cells: yardRepair })
