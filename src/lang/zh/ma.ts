export default {
  determine: '确定',
}
