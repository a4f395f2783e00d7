/*
 * Builds the list and the detail screen for the kinds of training records that share one layout.
 * Each kind passes a description with its calls, cells and filters to `trainingRecord`, which adds
 * what they have in common: the search, the statuses, the date range, the remark, the files and
 * the tab of contents. The cards of the list lead to the detail screen through the route in
 * `opens`.
 */
import type { Call, Data } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import { joinWords, language, localized, t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { approvalState } from '@/shared/cells/approvalState'
import type { Card } from '@/shared/cells/card'
import type { Cell } from '@/shared/cells/lines'
import type { Value } from '@/shared/cells/values'
import { dateRange, search, statuses, type Fields, type Filter } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark } from '@/shared/records/sections'
import type { ContentBlock } from './contents'
import TrainingContents from './TrainingContents.vue'

interface TrainingRecord {
  title: MessageKey
  detailTitle: MessageKey
  fetchPage: Call
  fetchRecord: Call
  opens: RouteName
  /** The placeholder of the search box. */
  placeholder: MessageKey | (() => string)
  /**
   * Replaces the default queue on `statusType` and isn't added to it.
   */
  queueFilter?: Filter
  /** Further filters: menus beside the queue, or chips above the statuses in the filter sheet. */
  filters?: Filter[]
  statuses: () => PickerOption[]
  query?: Fields
  card: Pick<Card, 'title' | 'lines'>
  basics: readonly Cell[]
  /**
   * Passed on to the detail screen only.
   */
  namedBy?: readonly Value[]
  /**
   * The name of the field that holds the remark, for a kind whose server data doesn't call it
   * `remark`.
   */
  remark?: string
  /**
   * Gets the fetched record and returns the blocks of the second tab.
   */
  contents: (record: Data) => ContentBlock[]
}

/** A placeholder such as "Please enter name, place". */
export const pleaseEnter =
  (...fields: MessageKey[]) =>
  () =>
    joinWords(t('common.input'), fields.map((field) => t(field)).join(language() === 'en' ? ', ' : ','))

/** Who created a record, and when. */
export const createdBy: readonly [Cell, Cell] = [
  ['crewManage.training.makePeople', 'report'],
  ['crewManage.training.makeDate', 'reportDate'],
]

/** Creates the list and the detail screen of one kind of training record. */
export function trainingRecord(kind: TrainingRecord) {
  const list = recordList({
    title: kind.title,
    fetchPage: kind.fetchPage,
    // `total` comes first, so a kind may override it. A kind without a query adds nothing, because
    // spreading undefined is allowed. The object is built anew at each call, so no two requests
    // share it.
    query: () => ({ total: 0, ...(typeof kind.query === 'function' ? kind.query() : kind.query) }),
    filters: [
      search(kind.placeholder),
      kind.queueFilter ?? reportQueue('statusType'),
      ...(kind.filters ?? []),
      statuses(kind.statuses),
      dateRange('reportDateStart', 'reportDateEnd', 'trainingManagement.PreparationDate'),
    ],
    card: { ...kind.card, colon: '：', status: ['crewManage.common.status', approvalState('statusName', localized)] },
    opens: kind.opens,
  })
  const detail = recordDetail({
    title: kind.detailTitle,
    fetchRecord: kind.fetchRecord,
    namedBy: kind.namedBy,
    tabs: [
      basicsTab(kind.basics, {
        title: 'crewManage.common.basicInfo',
        after: [remark(kind.remark ?? 'remark', 'common.remark'), filesCell('appendixIds', 'common.appends')],
      }),
      {
        title: 'crewManage.training.trainingContent',
        sections: [{ component: TrainingContents, props: { contents: kind.contents } }],
      },
    ],
  })
  // Callers rename both on export, as in `{ list: TrainingNeedsList, detail: TrainingNeedsDetail
  // }`.
  return { list, detail }
}
