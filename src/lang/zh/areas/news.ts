export default {
  news: {
    placeholder: '搜索新闻',
    allTypes: '全部类型',
    published: '发布日期',
  },
}
