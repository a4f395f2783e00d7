import type zh from '../../zh/areas/news'
import type { EnglishOf } from '../../keys'

export default {
  news: {
    placeholder: 'Search the news',
    allTypes: 'All types',
    published: 'Date published',
  },
} satisfies EnglishOf<typeof zh>
