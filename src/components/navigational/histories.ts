import {
  navigationApplyPurGetExamineHis,
  navigationApplyPurGetOperateHis,
  navigationShipSupplyInfoGetOperateHis,
} from '@/api/navigational'
import { inLanguage } from '@/lang'
import { operationsBy, passedEntry, rowsOf, type HistorySource } from '@/shared/records/histories'

export const shipSupplyHistory: HistorySource = {
  operations: operationsBy(navigationShipSupplyInfoGetOperateHis, (row) => ({
    auditStatus: row.approveResult,
    auditDate: row.operateDate,
    auditName: row.operateUserName,
    dealMsg: inLanguage(row, 'operateContent') as string,
    auditOpinion: row.verifyRemark,
  })),
  tabs: 'pageAtOnce',
  asksWhenShown: true,
}

export const naviApplyHistory: HistorySource = {
  operations: operationsBy(navigationApplyPurGetOperateHis),
  audit: ({ workflowId }) => rowsOf(navigationApplyPurGetExamineHis, passedEntry)({ applyId: workflowId }),
  tabs: 'pageAtOnce',
}
