/**
 * Chinese labels for the total audited amount and the project content.
 */
export default {
  approveAllMoney: '审核总金额',
  mainprojectContent: '项目内容',
}
