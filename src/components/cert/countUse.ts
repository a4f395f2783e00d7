import { funcClickInfoSaveFuncClickInfo } from '@/api/auth'
import { userInfo } from '@/utils/session'

const functions = { 'new certificate': 1, renewal: 2, 'survey completion': 3 }

/** Counts on the server how often a function is opened. Nothing depends on it, so a failure is ignored. */
export function countUse(name: keyof typeof functions): void {
  const { compId, userId } = userInfo()
  funcClickInfoSaveFuncClickInfo({ compId, userId, funcType: functions[name], clickCount: 1 }).catch(() => {})
}
