export { navigationalHome } from './menus'
export { navigationalApplyDetail, navigationalApplyList } from './navigationalApply'
export { navigationalSupplyDetail, navigationalSupplyList } from './navigationalSupply'
