/*
 * Supplies the choices for the pickers of the certificate forms. Each export is a function that
 * creates a new `Choices` when a form calls it, so the server is asked for that form and not when
 * the module loads. A choice has a text for the user and an object with the fields that it writes
 * into the record, usually an id together with its name.
 */
import type { Data } from '@/api/call'
import {
  certificateConstGetList,
  certificateCurrencyGetList,
  certificateDeptGetList,
  certificateVesselGetList,
} from '@/api/certificate'
import { companyParams } from '@/api/optionList'
import { localized } from '@/lang'
import { choicesFrom, type Choices } from '@/shared/forms/choicesFrom'

// The choices are shown in the user's language, but the record always stores the Chinese names.

const codeChoices = (constCode: string, id: string, name: string) => (): Choices =>
  choicesFrom(() => certificateConstGetList({ ...companyParams(), constCode }), {
    text: localized('constValue'),
    // The names of the fields are parameters, so one function serves several fields. For
    // `typeChoices`, a row with `constKey` 'A' and `constValue` 'B' writes `crtTypeId: 'A'` and
    // `crtType: 'B'`.
    writes: ({ constKey, constValue }) => ({ [id]: constKey, [name]: constValue }),
  })

export const typeChoices = codeChoices('CRT_TYPE', 'crtTypeId', 'crtType')
/**
 * Reads the same code list as `surveyBodyChoices` but writes other fields, so a record can hold an
 * issuing agency and a different survey body.
 */
export const agencyChoices = codeChoices('ISSUE_DEPT', 'issueDeptId', 'issueDept')
export const surveyItemChoices = codeChoices('SURVEY_ITEM', 'surveyItemId', 'surveyItem')
/** The agencies that issue certificates also survey the ships. */
export const surveyBodyChoices = codeChoices('ISSUE_DEPT', 'surveyBodyId', 'surveyBody')

/**
 * Lists the ships with the status `UNDER_CONTROL`. Unlike the other requests here, this one sends
 * no company parameters.
 */
export const shipChoices = (): Choices =>
  choicesFrom(() => certificateVesselGetList({ vesselStatus: 'UNDER_CONTROL' }), {
    text: localized('vesselName'),
    writes: ({ vesselId, vesselName }: Data) => ({ vesselId, vesselName }),
  })

/**
 * `companyParams` is called within the request, so a repeated request reads the company again.
 */
export const departmentChoices = (): Choices =>
  choicesFrom(() => certificateDeptGetList(companyParams()), {
    text: localized('deptName'),
    // The record names these fields differently from the row, so both have to be mapped.
    writes: ({ deptId, deptName }) => ({ responsibilityDepartmentId: deptId, responsibilityDepartment: deptName }),
  })

export const currencyChoices = (): Choices =>
  choicesFrom(() => certificateCurrencyGetList({ ...companyParams(), constCode: 'CURRENCY' }), {
    text: localized('parameterValue'),
    // The one choice here that also stores the English name. All three fields are written
    // together, so they can't belong to different currencies.
    writes: ({ parameterKey, parameterValue, parameterValueEn }) => ({
      currencyId: parameterKey,
      currency: parameterValue,
      currencyEn: parameterValueEn,
    }),
  })
