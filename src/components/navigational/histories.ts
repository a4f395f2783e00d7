import {
  navigationApplyPurGetExamineHis,
  navigationApplyPurGetOperateHis,
  navigationShipSupplyInfoGetOperateHis,
} from '@/api/navigational'
import { inLanguage } from '@/lang'
import { operationEntry, operationsBy, passedEntry, rowsOf, type HistorySource } from '@/shared/records/histories'

export const shipSupplyHistory: HistorySource = {
  operations: operationsBy(navigationShipSupplyInfoGetOperateHis, (row) => ({
    ...operationEntry(row),
    auditName: row.operateUserName,
    dealMsg: inLanguage(row, 'operateContent') as string,
  })),
  tabsAtOnce: true,
  asksWhenShown: true,
}

export const naviApplyHistory: HistorySource = {
  operations: operationsBy(navigationApplyPurGetOperateHis),
  audit: ({ workflowId }) => rowsOf(navigationApplyPurGetExamineHis, passedEntry)({ applyId: workflowId }),
  tabsAtOnce: true,
}
