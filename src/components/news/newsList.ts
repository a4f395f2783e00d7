/*
 * Defines the list of news, which can be searched and narrowed by type and creation date.
 */
import { announcementIssuePage, newsTypeOptions } from '@/api/news'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { userInfo } from '@/utils/session'
import NewsCard from './NewsCard.vue'

export const newsList = recordList({
  title: 'app.newsListTitle',
  fetchPage: announcementIssuePage,
  // A function, so the user's id is read when the query is built, not on import.
  query: () => ({ loginUserId: userInfo().userId, releaseFlag: 0 }),
  filters: [
    search('news.placeholder'),
    menu('typeId', newsTypeOptions),
    dateRange('createDateStart', 'createDateEnd', 'app.newsListSearchCDate'),
  ],
  cardComponent: NewsCard,
  opens: 'newsShow',
  reloadOnReturn: false,
})
