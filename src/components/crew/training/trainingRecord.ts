import type { Call, Data } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import { joinWords, language, t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import type { Cell } from '@/shared/cells/lines'
import type { Value } from '@/shared/cells/values'
import { dates, search, statuses, type Fields, type Filter } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, remark } from '@/shared/records/sections'
import type { ContentBlock } from './contents'
import TrainingContents from './TrainingContents.vue'
import { trainingState } from './trainingState'

interface TrainingRecord {
  title: MessageKey
  detailTitle: MessageKey
  fetchPage: Call
  fetchRecord: Call
  opens: RouteName
  /** What the search box looks for. */
  searched: MessageKey | (() => string)
  queue?: Filter
  /** Stand beside the queue, and before the statuses in the sheet. */
  filters?: Filter[]
  statuses: () => PickerOption[]
  query?: Fields
  card: Pick<Card, 'title' | 'lines'>
  basics: readonly Cell[]
  namedBy?: readonly Value[]
  remark?: string
  contents: (record: Data) => ContentBlock[]
}

/** "Please enter" this and that. */
export const searchFor =
  (...fields: MessageKey[]) =>
  () =>
    joinWords(t('common.input'), fields.map((field) => t(field)).join(language() === 'en' ? ', ' : ','))

/** Who drew a record up, and when. */
export const maker: readonly [Cell, Cell] = [
  ['crewManage.training.makePeople', 'report'],
  ['crewManage.training.makeDate', 'reportDate'],
]

/** A record of the crew's training with its list. They all wait for approval, and differ in what was taught. */
export function trainingRecord(kind: TrainingRecord) {
  const list = recordList({
    title: kind.title,
    fetchPage: kind.fetchPage,
    query: () => ({ total: 0, ...(typeof kind.query === 'function' ? kind.query() : kind.query) }),
    filters: [
      search(kind.searched),
      kind.queue ?? reportQueue('statusType'),
      ...(kind.filters ?? []),
      statuses(kind.statuses),
      dates('reportDateStart', 'reportDateEnd', 'trainingManagement.PreparationDate'),
    ],
    card: { ...kind.card, colon: '：', status: ['crewManage.common.status', trainingState()] },
    opens: kind.opens,
  })
  const detail = recordDetail({
    title: kind.detailTitle,
    fetchRecord: kind.fetchRecord,
    namedBy: kind.namedBy,
    tabs: [
      basics(kind.basics, {
        title: 'crewManage.common.basicInfo',
        after: [remark(kind.remark ?? 'remark', 'common.remark'), filesCell('appendixIds', 'common.appends')],
      }),
      {
        title: 'crewManage.training.trainingContent',
        sections: [{ component: TrainingContents, props: { contents: kind.contents } }],
      },
    ],
  })
  return { list, detail }
}
