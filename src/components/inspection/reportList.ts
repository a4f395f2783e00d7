import type { Call } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import { shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { approvalState } from '@/shared/cells/approvalState'
import type { Line } from '@/shared/cells/lines'
import { type Value } from '@/shared/cells/values'
import { dates, menu, search, statuses, type Fields, type Filter } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'

const queue = reportQueue('queryType', ['ALL', 'PENDING', 'TO_BE_TRACKED'])

interface ReportList {
  title: MessageKey
  placeholder?: MessageKey
  fetchPage: Call
  query?: Fields
  /** The field of the query that holds the chosen ship. */
  ship?: string
  /** What stands in the filter sheet. */
  sheet: Filter[]
  lines: readonly Line[]
  status?: Value
  opens: RouteName
}

/** A list of inspections or defects: they are queued, and named by their number, in the same way. */
export const reportList = ({
  placeholder = 'insp.common.placeHolder',
  query = { orderColumn: '', order: '' },
  ship = 'vesselId',
  sheet,
  lines,
  status = approvalState('status', localized),
  ...list
}: ReportList) =>
  recordList({
    ...list,
    query,
    filters: [search(placeholder), queue, menu(ship, shipOptions), ...sheet],
    card: {
      title: ['insp.supply.reportNo', ({ serialNumber }) => serialNumber ?? ''],
      lines,
      status: ['crewManage.common.status', status],
      colon: '：',
    },
  })

/** The sheet of most of them: the status of the approval, and a date under the name that it has on the cards. */
export const byStatusAndDate = (
  states: () => PickerOption[],
  [from, to]: [string, string],
  title: MessageKey = 'insp.filter.checkDate',
): Filter[] => [statuses(states, 'approveStatusCode'), dates(from, to, title)]
