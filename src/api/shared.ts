import { localized } from '@/lang'
import type { MessageKey } from '@/lang'
import { boundToOwnDept, user, userInfo, type Vessel } from '@/utils/session'
import { reads, writes } from './call'
import { allOption, optionList, optionsFrom, companyParams, type PickerOption } from './optionList'

// Decisions and their histories

export const workflowHandle = writes('/workflow/api/handle')
export const workflowHistoryTaskHistories = reads('/workflowHistory/query/taskHistories')
export const billOperateHisCommonBillOperateHis = reads('/billOperateHis/query/commonBillOperateHis')
export const wasteMaterialsApplyInfoChangeInfo = writes('/wasteMaterialsApplyInfo/api/changeInfo')
export const newsRegulatoryInforProcessingSelfHandleWorkFlow = writes(
  '/newsRegulatoryInforProcessing/api/selfHandleWorkFlow',
)

// Departments, roles and ships of a company

export const staffDeptListByCompId = reads('/staff/query/deptListByCompId')
export const commonDeptRoleGetVesselDeptByCompId = reads('/commonDeptRole/query/getVesselDeptByCompId')
export const commonDeptRoleGetVessleRoleByCompId = reads('/commonDeptRole/query/getVessleRoleByCompId')
export const visitVesselInfoGetRoles = reads('/visitVesselInfo/query/getRoles')
export const staffVesselListByCompId = reads('/staff/query/vesselListByCompId')

// Code lists and parameters

export const enumsGetEnumsList = reads('/enums/query/getEnumsList')
export const parameterCompanyParameterTenant = reads('/parameterCompany/query/parameterTenant')
export const compParameterSelectList = reads('/compParameter/query/selectList')
export const parameterCompanyQuerySystemParameter = reads('/parameterCompany/query/querySystemParameter')
export const customDropDownCustomDropDown = reads('/customDropDown/query/customDropDown')
export const servicerMerchantInfoGetBankListByCondition = reads(
  'servicer-se/servicerMerchantInfo/query/getBankListByCondition',
)

// The company and the signed-in user

export const systemGetCompany = reads<string>('/system/query/getCompany')
export const companyCompanyInfo = reads('/company/query/companyInfo')
export const staffGetCurrentUserInfo = reads('/staff/query/getCurrentUserInfo')

// Ships on the map

export const baseVesselGetDynamicTrajectoryVesselList = reads('/baseVessel/query/getDynamicTrajectoryVesselList')
export const vesselTrajectoryGetShip = reads('/pd/trajectory-se/vesselTrajectory/query/getShip')

// The ships a user may choose from

/** On board, the staff record may have no ships. The login response then has the user's ship. */
const firstShip = () => user().vessels?.[0] ?? userInfo()

/** The user's ships, after an option for all of them. On board, only the ship of the user. */
export const userShips =
  (all?: MessageKey, ownShip: () => Partial<Vessel> = firstShip) =>
  (): PickerOption[] => {
    if (userInfo().vesselBankFlag === 'V') {
      const { vesselName = '', vesselId = '' } = ownShip()
      return [{ text: vesselName, value: vesselId }]
    }
    const ships = optionsFrom(user().vessels, { text: localized('vesselName'), value: 'vesselId' })
    return all ? [allOption(all), ...ships] : ships
  }

export const shipOptions = userShips('business.common.allShip')
export const shipOptionsWithoutAll = userShips()
export const purchaseShipOptions = userShips('wb.common.allShips')
export const purchaseShipOptionsWithoutAll = userShips()

// Departments and statuses

export const department = { text: localized('deptName'), value: 'deptId' }
const shipDepartments = () => ({ ...companyParams(), vesselBankFlag: 'V' })

/** On board, only the captain can choose a department. For everybody else, the only option is their own. */
const unlessBound = (options: () => PickerOption[]) => (): PickerOption[] =>
  boundToOwnDept() ? optionsFrom([userInfo()], department) : options()

export const companyDeptOptions = optionList(staffDeptListByCompId, department)
export const userSideDeptOptions = optionList(staffDeptListByCompId, {
  ...department,
  params: () => ({ ...companyParams(), vesselBankFlag: userInfo().vesselBankFlag }),
})
export const shipDeptOptions = unlessBound(
  optionList(staffDeptListByCompId, { ...department, params: shipDepartments }),
)
export const shipDeptOptionsWithAll = unlessBound(
  optionList(staffDeptListByCompId, { ...department, params: shipDepartments, first: 'common.allDept' }),
)
export const vesselDeptOptions = unlessBound(optionList(commonDeptRoleGetVesselDeptByCompId, department))

export const seafarerStatusOptions = optionList(enumsGetEnumsList, {
  text: localized('enumValue', 'enumEnValue'),
  value: 'enumKey',
  first: 'crewManage.option.allStatus',
  params: () => ({ ...companyParams(), enumCode: 'SEAFARER_STATUS' }),
})
