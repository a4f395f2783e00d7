/**
 * The Chinese label for the type of an application.
 */
export default {
  applyType: '申请类型',
}
