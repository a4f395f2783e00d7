/**
 * Chinese messages about saving and leaving. `leave` and `stay` fit the questions in `backPrompt`
 * and `leaveWhileSending`.
 */
export default {
  hint: '提示',
  saveSuccessfully: '保存成功!',
  failToSave: '保存失败',
  dragTheSuccess: '操作成功',
  dragAndDropFailure: '操作失败',
  changedMeanwhile: '该记录已被处理或删除，本次操作未保存',
  backPrompt: '您有未保存的内容，是否离开当前页面',
  leaveWhileSending: '内容正在提交，离开后仍会继续提交。是否离开当前页面',
  leave: '离开',
  stay: '留在此页',
}
