/**
 * Chinese title, filters and search hint for company news.
 */
export default {
  app: {
    newsListTitle: '公司新闻',
    newsListSearchAll: '全部类型',
    newsListSearchCDate: '发布日期',
  },
  news: {
    placeholder: '搜索新闻',
  },
}
