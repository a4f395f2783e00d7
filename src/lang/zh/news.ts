/**
 * The Chinese placeholder of the news search.
 */
export default {
  placeholder: '搜索新闻',
}
