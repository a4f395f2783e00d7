import { funcClickInfoSaveFuncClickInfo } from '@/api/auth'
import { userInfo } from '@/utils/session'

const functions = { 'new certificate': 1, renewal: 2, 'survey completion': 3 }

/** Tells the firm that one of its counted functions has been opened; nobody waits for the answer. */
export function countUse(name: keyof typeof functions): void {
  const { compId, userId } = userInfo()
  funcClickInfoSaveFuncClickInfo({ compId, userId, funcType: functions[name], clickCount: 1 }).catch(() => {})
}
