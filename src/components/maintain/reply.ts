import { watch } from 'vue'
import type { Data } from '@/api/call'
import { maintainWorkOrderReportSaveReply, maintainWorkOrderReportWorkFlowReturn } from '@/api/maintain'
import { staffGetCurrentUserInfo } from '@/api/shared'
import { dateText } from '@/shared/forms/dates'
import { useFormRecord } from '@/shared/forms/useFormRecord'
import { isCode } from '@/utils/isCode'
import { isHaveRule } from '@/utils/permissions'
import { today } from '@/utils/today'

/** The office's reply to a report, with the server's field names. */
export interface Reply {
  operateUser: string
  operateDate: string
  operateOpinion: string
}

/** The states in which a report needs a reply: after the work, after a postponement, and after a cancellation. */
const statesToReply = ['20', '40', '55']

export const awaitsReply = ({ statusFlag }: Data): boolean =>
  isCode(statusFlag, ...statesToReply) && isHaveRule('MaintainWorkOrderReport-Reply')

/** The reply that the user is writing. It is kept until it is sent or another report is opened. */
export function useReply() {
  let user = ''
  const emptyReply = (): Reply => ({ operateUser: user, operateDate: dateText(today()), operateOpinion: '' })
  const { record: reply, load, update } = useFormRecord(emptyReply())
  // After midnight, the reply gets the new date, unless the user has chosen another.
  watch(today, () => update(emptyReply()))

  staffGetCurrentUserInfo().then(
    ({ data }) => {
      if (!data?.majorRole) return
      user = `${data.majorRole.roleName} ${data.staffName}`
      update(emptyReply())
    },
    // Without the user's name, its field stays empty, and the user types the name.
    () => {},
  )

  let reportId: unknown
  function replyTo(id: unknown): void {
    if (id !== reportId) load(emptyReply())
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
