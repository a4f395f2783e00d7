/*
 * Describes where the detail screens of supplies and applications get their histories. A source
 * receives a record's ids and returns entries with common field names, which the supply rows get
 * here.
 */
import {
  navigationApplyPurGetExamineHis,
  navigationApplyPurGetOperateHis,
  navigationShipSupplyInfoGetOperateHis,
} from '@/api/navigational'
import { localizedField } from '@/lang'
import { operationsBy, passedEntry, entriesFrom, type HistorySource } from '@/shared/records/histories'

export const shipSupplyHistory: HistorySource = {
  operations: operationsBy(navigationShipSupplyInfoGetOperateHis, (row) => ({
    auditStatus: row.approveResult,
    auditDate: row.operateDate,
    auditName: row.operateUserName,
    dealMsg: localizedField(row, 'operateContent') as string,
    auditOpinion: row.verifyRemark,
  })),
  alwaysTabBar: true,
  reloadOnReturn: true,
}

export const naviApplyHistory: HistorySource = {
  operations: operationsBy(navigationApplyPurGetOperateHis),
  // Looks up by workflow id, not history id: 'W1' gives `applyId=W1`.
  audit: ({ workflowId }) => entriesFrom(navigationApplyPurGetExamineHis, passedEntry)({ applyId: workflowId }),
  alwaysTabBar: true,
}
