/**
 * Chinese texts for an audit: submitting, agreeing, and asking for a return reason.
 */
export default {
  audit: {
    sureSubmit: '确认提交？',
    agree: '同意',
    fillReason: '请填写退回原因',
  },
}
