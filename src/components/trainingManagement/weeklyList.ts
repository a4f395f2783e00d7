import type { Data } from '@/api/call'
import type { PickerOption } from '@/api/optionList'
import { t, type MessageKey } from '@/lang'
import { menu, wholeDays } from '@/shared/lists/filters'
import { staffList, type StaffList } from './staffList'

const states = (): PickerOption[] => [
  { text: t('trainingManagement.Arranged'), value: 'DECORATE' },
  { text: t('trainingManagement.Completed'), value: 'COMPLETED' },
  { text: t('notice.noticeTypeAll'), value: '' },
]

/** The first and the last day. The text is Chinese in both languages. */
export const period =
  (absent = '') =>
  ({ timeStart, timeEnd }: Data) =>
    `${timeStart || absent} 至 ${timeEnd || absent}`

interface WeeklyList extends Omit<StaffList, 'filters'> {
  /** The label of the dates in the filters. */
  dates?: MessageKey
}

/** A list of a department's weekly plans or tasks. */
export const weeklyList = ({ dates, ...list }: WeeklyList) =>
  staffList({ ...list, filters: [menu('status', states), wholeDays('timeStartA', 'timeEndB', dates)] })
