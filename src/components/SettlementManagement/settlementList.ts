/*
 * Turns the short description of a settlement list into a full `recordList`. A caller supplies the
 * title, the calls and the card, while the initial query and the filters are fixed here, so the
 * lists stay alike.
 */
import type { Call } from '@/api/call'
import { optionList } from '@/api/optionList'
import { businessTypeOptions } from '@/api/settlement'
import { purchaseShipOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList, type ListDescription } from '@/shared/lists/recordList'

/**
 * The picked properties are the ones that a caller may set. `query` and `filters` are not among
 * them, because `settlementList` sets both after spreading the caller's properties and would
 * override them.
 */
interface SettlementList extends Pick<ListDescription, 'title' | 'fetchPage' | 'card' | 'opens' | 'totals' | 'below'> {
  /**
   * The hint in the search field. A list that leaves it out gets the default of `settlementList`.
   */
  placeholder?: MessageKey
  /** Without this call, the list has no status filter. */
  fetchStatuses?: Call
}

/**
 * Uses `statusFlagName` of a row as the text and `statusFlag` as the value, and sends no
 * parameters.
 */
const statusOptions = (call: Call) =>
  optionList(call, { text: 'statusFlagName', value: 'statusFlag', params: () => ({}) })

/** A list of what cargo owners owe, with the filters that all these lists share. */
export const settlementList = ({
  placeholder = 'zs.common.settlementManagementSearch01',
  fetchStatuses,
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
      ...(fetchStatuses ? [statuses(statusOptions(fetchStatuses))] : []),
      dateRange('beginDate', 'endDate'),
    ],
  })
