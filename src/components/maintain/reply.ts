import { watch } from 'vue'
import type { Data } from '@/api/call'
import { maintainWorkOrderReportSaveReply, maintainWorkOrderReportWorkFlowReturn } from '@/api/maintain'
import { staffGetCurrentUserInfo } from '@/api/shared'
import { dateText } from '@/shared/forms/dates'
import { useFormRecord } from '@/shared/forms/useFormRecord'
import { isHaveRule } from '@/utils/permissions'
import { today } from '@/utils/today'

/** What the office says to a report, under the names that the server has for it. */
export interface Reply {
  operateUser: string
  operateDate: string
  operateOpinion: string
}

/** The states in which a report waits: after the work, after a postponement, and after a cancellation. */
const waiting = ['20', '40', '55']

export const awaitsReply = ({ statusFlag }: Data): boolean =>
  waiting.includes(String(statusFlag)) && isHaveRule('MaintainWorkOrderReport-Reply')

/** The reply that the user writes. It stays as typed until it is sent, or another report is opened. */
export function useReply() {
  let user = ''
  const afresh = (): Reply => ({ operateUser: user, operateDate: dateText(today()), operateOpinion: '' })
  const { record: reply, load, update } = useFormRecord(afresh())
  // A reply that is written past midnight is sent with the date of that day, unless the user has chosen another.
  watch(today, () => update(afresh()))

  staffGetCurrentUserInfo().then(
    ({ data }) => {
      if (!data?.majorRole) return
      user = `${data.majorRole.roleName} ${data.staffName}`
      update(afresh())
    },
    // The user types it.
    () => {},
  )

  let reportId: unknown
  function replyTo(id: unknown): void {
    if (id !== reportId) load(afresh())
    reportId = id
  }

  return { reply, replyTo }
}

export function sendReply(report: Data, reply: Reply) {
  const { id, deviceName, workWayKey, statusFlag, fillUserId } = report
  return maintainWorkOrderReportSaveReply({
    ...reply,
    workOrders: [{ id, deviceName, workWayKey, statusFlag, fillUserId }],
  })
}

export function returnReport(report: Data, { operateUser, operateDate }: Reply, operateReason: string) {
  const { id, fillUserId, deviceName, statusFlag, cancelFlag, delayFlag } = report
  return maintainWorkOrderReportWorkFlowReturn({
    operateReason,
    operateUser,
    operateDate,
    id,
    fillUserId,
    deviceName,
    statusFlag,
    cancelFlag,
    delayFlag,
  })
}
