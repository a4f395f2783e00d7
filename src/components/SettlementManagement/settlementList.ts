import type { Call } from '@/api/call'
import { optionList } from '@/api/optionList'
import { businessTypeOptions } from '@/api/settlement'
import { purchaseShipOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList, type ListDescription } from '@/shared/lists/recordList'

interface SettlementList extends Pick<ListDescription, 'title' | 'fetchPage' | 'card' | 'opens' | 'totals' | 'below'> {
  placeholder?: MessageKey
  /** The call that lists their states; without it, the list isn't narrowed by them. */
  states?: Call
}

const statusOptions = (call: Call) =>
  optionList(call, { text: 'statusFlagName', value: 'statusFlag', params: () => ({}) })

/** What cargo owners owe: to be dealt with, to be tracked, or all of it. */
export const settlementList = ({
  placeholder = 'zs.common.settlementManagementSearch01',
  states,
  ...list
}: SettlementList) =>
  recordList({
    ...list,
    query: { statusFlag: '', orderColunm: '', order: '', oilNameId: '' },
    filters: [
      search(placeholder, { initial: {} }),
      workQueue('statusType'),
      menu('vesselId', purchaseShipOptions),
      chips('businessName', 'settlementManagement.BusinessType', businessTypeOptions, { initial: {} }),
      ...(states ? [statuses(statusOptions(states))] : []),
      dateRange('beginDate', 'endDate'),
    ],
  })
