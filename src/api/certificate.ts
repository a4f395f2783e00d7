/*
 * Binds the endpoints for certificates, their surveys and the options of their forms to functions
 * that take a query or a body. Where a record has both a plain read and a `Latest` read, the two
 * share a path and differ in how the request is sent and who shows its errors. The writes resolve
 * only on the code "200" and otherwise throw, so a caller can't treat a returned promise as a
 * finished save.
 */
import { localized } from '@/lang'
import { companyParams, optionList } from './optionList'
import { reads, readsLatest, writes } from './call'

export const certificateGetPage = reads('/certificate/query/getPage')
export const certificateGetDetail = reads('/certificate/query/getDetail')
/**
 * Takes a query object. Unlike `certificateGetDetail`, it doesn't turn a lone string into
 * `compId`.
 */
export const certificateGetLatest = readsLatest('/certificate/query/getDetail')
export const certificateGetHistoryPage = reads('/certificate/query/getHistoryPage')
/** These two find the versions of a certificate. The caller handles their errors. */
export const certificateFindInList = readsLatest('/certificate/query/getPage')
export const certificateFindEarlier = readsLatest('/certificate/query/getHistoryPage')
export const certificateCreate = writes('/certificate/api/create')
/** Renews a certificate: the record becomes its next version. */
export const certificateChange = writes('/certificate/api/change')
export const certificateUpdate = writes('/certificate/api/update')
export const certificateDelete = writes('/certificate/api/delete')

export const certificateSurveyGetPage = reads('/certificateSurvey/query/getPage')
export const certificateSurveyGetDetail = reads('/certificateSurvey/query/getDetail')
export const certificateSurveyGetLatest = readsLatest('/certificateSurvey/query/getDetail')
/** Schedules a survey, or completes one together with the next. */
export const certificateSurveySave = writes('/certificateSurvey/api/save')
export const certificateSurveyDelete = writes('/certificateSurvey/api/delete')

// Options of the forms

export const certificateConstGetList = reads('/certificateConst/query/getList')
export const certificateCurrencyGetList = reads('/certificateCurrency/query/getList')
export const certificateDeptGetList = reads('/certificateDept/query/getList')
export const certificateVesselGetList = reads('/certificateVessel/query/getList')

export const issuingAgencyOptions = optionList(certificateConstGetList, {
  text: localized('constValue'),
  value: 'constKey',
  first: 'zs.common.issuingAgency',
  // `constCode` comes last, so it wins over a field of the same name.
  params: () => ({ ...companyParams(), constCode: 'ISSUE_DEPT' }),
})
