/*
 * Answers the requests that come before or beside the business areas: logging in, looking up
 * companies, staff and roles, deciding on approvals, and handling attachments. Accounts, files and
 * sessions live in other modules, and the handlers here mostly check input and reshape what those
 * return. A login leads to a session token. Later requests then get their `account` passed in, and
 * it decides what they show or change.
 */
import { accounts, type Account } from '../accounts'
import { fileById, fileRecords, storeUpload } from '../files'
import { company, crewCompany, departments, people, ships, sisterCompany } from '../firm/fleet'
import { ApiError, type Kit } from '../kit'
import { startSession } from '../sessions'

/** Login, company data, staff, approvals and attachments, which all areas need. */
export default function ({ read, write, decide, historyOf }: Kit) {
  // An unknown user and a wrong password give the same code. Whether the account is disabled is
  // checked last, so that answer appears only after a correct password.
  write('/auth/api/loginEnhanced', ({ body }) => {
    const account = accounts.find(({ username }) => username === body.username)
    if (!account || account.password !== body.password) throw new ApiError('AUTH_001')
    if (account.disabled) throw new ApiError('AUTH_002')
    return loginRecord(account)
  })
  write('/auth/api/logout', () => null)
  read('/auth/query/loginInfo', ({ account }) => ({ resourceIds: account.keys }))
  // The old password is checked before the new one is compared with it, so a caller who gets both
  // wrong sees AUTH_005.
  write('/auth/api/changePassword', ({ body, account }) => {
    if (body.originalPassword !== account.password) throw new ApiError('AUTH_005')
    if (body.password === account.password) throw new ApiError('AUTH_006')
    account.password = body.password
    return null
  })
  write('/accountResultId/api/setReg', () => null)
  write('/funcClickInfo/api/saveFuncClickInfo', () => null)

  read('/system/query/getCompany', () => 'Corvana')
  read('/system/query/getComanyMgrUrl', ({ filesUrl }) => ({ fileUrl: filesUrl }))
  // Any id but that of the sister company gives the main company.
  read('/company/query/companyInfo', ({ query }) => (query.compId === sisterCompany.compId ? sisterCompany : company))
  read('/staff/query/getCurrentUserInfo', ({ account }) => staffRecord(account))
  write('/staff/api/changeInfo', ({ body, account }) => {
    // The defaults apply to absent fields, so a request can change one name and keep the other. An
    // empty string counts as a value.
    const { staffName = account.person.name, staffNameEn = account.person.nameEn } = body
    // Replaces the person object instead of changing it, so other holders of the old object keep
    // the old name.
    account.person = { ...account.person, name: staffName, nameEn: staffNameEn }
    return null
  })

  // Depends on the order of `departments`: the ones on board start at the sixth place.
  const shipDepartments = departments.slice(5)
  // The crew company has its own departments, whatever the flag says. Otherwise "V" narrows the
  // list to departments on board, and the full list includes those too.
  read('/staff/query/deptListByCompId', ({ query }) => {
    if (query.compId === crewCompany.compId) return crewCompany.departments
    return query.vesselBankFlag === 'V' ? shipDepartments : departments
  })
  read('/commonDeptRole/query/getVesselDeptByCompId', () => shipDepartments)
  read('/commonDeptRole/query/getVessleRoleByCompId', () => shipRoles)
  read('/visitVesselInfo/query/getRoles', () => visitorRoles)
  read('/staff/query/vesselListByCompId', ({ query }) => (query.compId === crewCompany.compId ? [] : ships))

  write('/workflow/api/handle', ({ body, account }) => {
    // Only the boolean true approves. A missing value or the string "true" is passed on as a
    // rejection.
    decide(body.taskId, body.approved === true, body.auditMind ?? '', account)
    return null
  })
  // This call and the next read the same history function, but the id arrives under a different
  // parameter name in each.
  read('/workflowHistory/query/taskHistories', ({ query }) => historyOf(query.businessKey, 'steps'))
  read('/billOperateHis/query/commonBillOperateHis', ({ query }) => historyOf(query.id, 'operations'))

  read('/appendix/query/getFileList', ({ query }) => fileRecords(query.appendixIds ?? ''))
  read('/appendix/api/singleDownLoadFile', ({ query }) => fileById(query.appendixId ?? ''))
  write('/appendix/api/uploadFiles', ({ body }) => storeUpload(body))
  // A request without new files gives an empty list.
  write('/appendix/api/saveFiles', ({ body }) => (body.newAppendixs ?? []).map(storeUpload.save))
}

const onBoard = ['船长', '大副', '二副', '轮机长']
/**
 * The ids are given before the filter, so they follow the position in `people` and can have gaps:
 * the third person's role is R03 even if the second is left out. Filtering first would renumber
 * them. The handlers above can use this constant because they run after the module has loaded.
 */
const shipRoles = people
  .map(({ role, roleEn }, index) => ({ roleId: `R0${index + 1}`, roleName: role, roleNameEn: roleEn }))
  .filter(({ roleName }) => onBoard.includes(roleName))

const visitorRoles = [
  { roleId: 'R21', roleName: '机务监督', roleNameEn: 'Technical superintendent' },
  { roleId: 'R22', roleName: '海务监督', roleNameEn: 'Marine superintendent' },
]

/**
 * Starts a session as a side effect, so it belongs to logging in alone. The department's fields
 * are spread before the ship's, so the latter win where names agree. The flag is "V" for an
 * account tied to a ship and "B" for the others, which get no ship fields at all.
 */
function loginRecord(account: Account) {
  const ship = ships.find(({ vesselId }) => vesselId === account.vesselId)
  const department = departments.find(({ deptId }) => deptId === account.deptId)!
  return {
    token: startSession(account),
    compId: company.compId,
    userId: account.username,
    tenantId: 'T001',
    ...department,
    vesselBankFlag: ship ? 'V' : 'B',
    ...(ship && { vesselId: ship.vesselId, vesselName: ship.vesselName, vesselNameEn: ship.vesselNameEn }),
  }
}

/**
 * The account's `deptId` must exist in `departments`, as the names are read from the result
 * without a check. An account without a role gets a null `majorRole`, and one without a ship gets
 * the whole fleet.
 */
function staffRecord(account: Account) {
  const { name, nameEn, role, roleEn } = account.person
  const department = departments.find(({ deptId }) => deptId === account.deptId)!
  return {
    staffId: account.username,
    staffName: name,
    staffNameEn: nameEn,
    staffMobilePhone: account.phone,
    staffSex: 'MALE',
    staffHeadimg: '',
    majorRoleId: account.roleId,
    majorRole: account.roleId ? { roleId: account.roleId, roleName: role, roleNameEn: roleEn } : null,
    compId: company.compId,
    company,
    deptName: department.deptName,
    deptNameEn: department.deptNameEn,
    taskSwitch: '1',
    messageSwitch: '1',
    newsSwitch: '1',
    languageFlag: 'zh',
    vessels: account.vesselId ? ships.filter(({ vesselId }) => vesselId === account.vesselId) : ships,
  }
}
