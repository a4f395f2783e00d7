import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import { shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { approvalState } from '@/shared/cells/approvalState'
import type { Line } from '@/shared/cells/lines'
import { type Value } from '@/shared/cells/values'
import { dateRange, menu, search, statuses, type Fields, type Filter } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'

const queueFilter = reportQueue('queryType', ['ALL', 'PENDING', 'TO_BE_TRACKED'])

interface ReportList {
  title: MessageKey
  placeholder?: MessageKey
  fetchPage: Call
  query?: Fields
  /** The query field with the chosen ship. */
  shipField?: string
  /** The filters in the filter sheet. */
  sheet: Filter[]
  lines: readonly Line[]
  status?: Value
  opens: RouteName
}

/** A list of inspection or defect reports. */
export const reportList = ({
  placeholder = 'insp.common.placeHolder',
  query = { orderColumn: '', order: '' },
  shipField = 'vesselId',
  sheet,
  lines,
  status = approvalState('status', localized),
  ...list
}: ReportList) =>
  recordList({
    ...list,
    query,
    filters: [search(placeholder), queueFilter, menu(shipField, shipOptions), ...sheet],
    card: {
      title: ['insp.supply.reportNo', ({ serialNumber }) => serialNumber ?? ''],
      lines,
      status: ['crewManage.common.status', status],
      colon: '：',
    },
  })

/** The sheet filters of most lists: the approval's status, and a date with the same label as on the cards. */
export const byStatusAndDate = (
  states: () => PickerOption[],
  [from, to]: [string, string],
  title: MessageKey = 'insp.filter.checkDate',
): Filter[] => [statuses(states, 'approveStatusCode'), dateRange(from, to, title)]
