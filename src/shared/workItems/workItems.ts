import type { TaskMessage } from '@/api/tasks'
import { language } from '@/lang'
import { usePagedList, type PagedList } from '@/shared/lists/usePagedList'
import type { ApiResponse, PageResult } from '@/utils/request'
import { onlineStatus } from '@/utils/session'

type ItemPage = ApiResponse<PageResult<TaskMessage>>

/** An item's title has no stand-in: what nobody translated stays empty. */
export const titleOf = ({ messageTitle, messageTitleEn }: TaskMessage): string | undefined =>
  language() === 'en' ? messageTitleEn : messageTitle

/** Work items or messages, page by page; without a connection nothing is asked for. */
export const useWorkItems = (fetchPage: (currentPage: number) => Promise<ItemPage>): PagedList<TaskMessage> =>
  usePagedList(async (currentPage) => (onlineStatus() ? fetchPage(currentPage) : {}))
