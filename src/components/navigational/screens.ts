export { navigationalHome } from './menu'
export { navigationalApplyDetail, navigationalApplyList } from './navigationalApply'
export { navigationalSupplyDetail, navigationalSupplyList } from './navigationalSupply'
