export default {
  hint: '提示',
  saveSuccessfully: '保存成功!',
  failToSave: '保存失败',
  dragTheSuccess: '操作成功',
  dragAndDropFailure: '操作失败',
  backPrompt: '您有未保存的内容，是否离开当前页面',
}
