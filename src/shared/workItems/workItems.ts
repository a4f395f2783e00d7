import type { TaskMessage } from '@/api/tasks'
import { language } from '@/lang'
import { usePagedList, type PagedList } from '@/shared/lists/usePagedList'
import type { ApiResponse, PageResult } from '@/utils/request'
import { onlineStatus } from '@/utils/session'

type ItemPage = ApiResponse<PageResult<TaskMessage>>

/** If a title has no English text, it stays empty: there is no fallback to Chinese. */
export const titleOf = ({ messageTitle, messageTitleEn }: TaskMessage): string | undefined =>
  language() === 'en' ? messageTitleEn : messageTitle

/** A paged list of tasks or messages. It sends no request when the phone is offline. */
export const useWorkItems = (fetchPage: (currentPage: number) => Promise<ItemPage>): PagedList<TaskMessage> =>
  usePagedList(async (currentPage) => (onlineStatus() ? fetchPage(currentPage) : {}))
