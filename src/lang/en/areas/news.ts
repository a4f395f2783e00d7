import type zh from '../../zh/areas/news'
import type { EnglishOf } from '../../keys'

export default {
  app: {
    allNews: 'All types',
    published: 'Date published',
  },
  news: {
    placeholder: 'Search the news',
  },
} satisfies EnglishOf<typeof zh>
