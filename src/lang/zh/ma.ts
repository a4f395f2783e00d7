export default {
  date: '日期',
}
