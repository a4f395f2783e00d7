import type { Data } from '@/api/call'
import {
  certificateConstGetList,
  certificateCurrencyGetList,
  certificateDeptGetList,
  certificateVesselGetList,
} from '@/api/certificate'
import { ownCompany } from '@/api/optionList'
import { localized } from '@/lang'
import { choicesFrom, type Choices } from './choicesFrom'

// The record keeps the Chinese names, in whatever language they were chosen.

const codes = (constCode: string, id: string, name: string) => (): Choices =>
  choicesFrom(() => certificateConstGetList({ ...ownCompany(), constCode }), {
    text: localized('constValue'),
    writes: ({ constKey, constValue }) => ({ [id]: constKey, [name]: constValue }),
  })

export const typeChoices = codes('CRT_TYPE', 'crtTypeId', 'crtType')
export const agencyChoices = codes('ISSUE_DEPT', 'issueDeptId', 'issueDept')
export const surveyItemChoices = codes('SURVEY_ITEM', 'surveyItemId', 'surveyItem')
/** Whoever issues certificates also surveys ships. */
export const surveyBodyChoices = codes('ISSUE_DEPT', 'surveyBodyId', 'surveyBody')

export const shipChoices = (): Choices =>
  choicesFrom(() => certificateVesselGetList({ vesselStatus: 'UNDER_CONTROL' }), {
    text: localized('vesselName'),
    writes: ({ vesselId, vesselName }: Data) => ({ vesselId, vesselName }),
  })

export const departmentChoices = (): Choices =>
  choicesFrom(() => certificateDeptGetList(ownCompany()), {
    text: localized('deptName'),
    writes: ({ deptId, deptName }) => ({ responsibilityDepartmentId: deptId, responsibilityDepartment: deptName }),
  })

export const currencyChoices = (): Choices =>
  choicesFrom(() => certificateCurrencyGetList({ ...ownCompany(), constCode: 'CURRENCY' }), {
    text: localized('parameterValue'),
    writes: ({ parameterKey, parameterValue, parameterValueEn }) => ({
      currencyId: parameterKey,
      currency: parameterValue,
      currencyEn: parameterValueEn,
    }),
  })
