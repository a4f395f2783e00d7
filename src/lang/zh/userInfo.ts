export default {
  company: '公司',
}
