export default {
  app: {
    allNews: '全部类型',
    published: '发布日期',
  },
  news: {
    placeholder: '搜索新闻',
  },
}
