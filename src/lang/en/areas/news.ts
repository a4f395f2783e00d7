/*
 * Supplies the English list title, filter labels and search hint for company news.
 */
import type zh from '../../zh/areas/news'
import type { EnglishOf } from '../../keys'

export default {
  app: {
    newsListTitle: 'Company news',
    newsListSearchAll: 'All types',
    newsListSearchCDate: 'Date published',
  },
  news: {
    placeholder: 'Search the news',
  },
} satisfies EnglishOf<typeof zh>
