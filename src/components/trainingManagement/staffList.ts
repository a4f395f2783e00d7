import type { MessageKey } from '@/lang'
import { search, type Filter } from '@/shared/lists/filters'
import { recordList, type ListDescription } from '@/shared/lists/recordList'
import { userInfo } from '@/utils/session'

export interface StaffList extends Pick<ListDescription, 'title' | 'fetchPage' | 'card' | 'opens'> {
  placeholder: MessageKey
  /** The filters after the search box. */
  filters: Filter[]
}

/** Records of the user's own department. The list keeps its filters on every visit. */
export const staffList = ({ placeholder, filters, card, ...list }: StaffList) =>
  recordList({
    ...list,
    query: () => ({ vesselDeptId: userInfo().deptId ?? '', statusId: '', typeId: '' }),
    filters: [search(placeholder), ...filters],
    card: { colon: '：', ...card! },
    followUps: 'always',
  })
