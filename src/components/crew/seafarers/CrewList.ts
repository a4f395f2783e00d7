/*
 * Builds the searchable list of seafarers by handing recordList a page call, the filters, a card
 * layout and a target route. For each record the card takes its values straight from named fields
 * or from functions such as nativePlace and seafarerState. The three date ranges go through
 * optionalDates, so they start out empty.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import {
  certifiedDutyOptions,
  crewSeafarerInfoGetPageBySeafarer,
  disembarkReasonOptions,
  outsourcingCompanyOptions,
  socialSecurityOptions,
} from '@/api/crew'
import { seafarerStatusOptions } from '@/api/shared'
import { joinWords, t } from '@/lang'
import { beside, LabelledValue } from '@/shared/cells/lines'
import { chips, dateRange, menu, search, type Filter } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { today } from '@/utils/today'
import { seafarerState } from './seafarerState'

/** Dates that are not sent until the user has chosen them. */
const optionalDates = (...[from, to, title, options]: Parameters<typeof dateRange>): Filter => ({
  ...dateRange(from, to, title, { initial: {}, ...options }),
  onConfirm: undefined,
})
/**
 * The leading blank lets each time follow a date directly, so a range covers its last day up to
 * 23:59:59.
 */
const times: [string, string] = [' 00:00:00', ' 23:59:59']
/**
 * A function, so that today() is read when it is called and not once when the module loads. Month
 * 0 is January.
 */
const birthdays = () => ({ min: new Date(1940, 0, 1), max: today() })

/**
 * Either part may be missing. With a city alone, the province drops out of the list and only the
 * city and its word are joined.
 */
function nativePlace({ placeOfOriginProvValue: province, placeOfOriginCityValue: city }: Data): string | undefined {
  const known = [province && joinWords(province, t('crew.basic.province')), city && joinWords(city, t('crew.basic.city'))]
  // An empty text becomes undefined, so a record without both parts has no value here.
  return joinWords(...known.filter(Boolean)) || undefined
}

/** Cuts off a long remark after one line. The seafarer's record shows all of it. */
const remark = ({ record }: { record: Data }) =>
  h('span', { class: 'van-ellipsis', style: 'display: block' }, [
    LabelledValue({ record, cell: ['crewManage.common.remarks', 'remark'] }),
  ])

export const CrewList = recordList({
  title: 'crewManage.library.title',
  fetchPage: crewSeafarerInfoGetPageBySeafarer,
  filters: [
    search('crewManage.library.placeHolder'),
    menu('cdis', certifiedDutyOptions),
    menu('seafarerStatus', seafarerStatusOptions),
    chips('outCompIds', 'zs.common.dispatchCompany', outsourcingCompanyOptions, { initial: {} }),
    chips('socialSecurityKey', 'crewManage.library.socialInsuranceType', socialSecurityOptions, { initial: {} }),
    chips('downBoardReasonKeys', 'crewManage.library.reason', disembarkReasonOptions, { initial: {} }),
    optionalDates('beginBirthday', 'endBirthday', 'crewManage.library.birthday', { reach: birthdays }),
    optionalDates('beginOnday', 'endOnday', 'crewManage.library.planOnShipDate', { times }),
    optionalDates('beginOnBoardDate', 'endOnBoardDate', 'crew.crewLibrary.embarkationDate', { times }),
  ],
  card: {
    title: 'seafarerName',
    colon: '：',
    lines: [
      beside(['crewManage.library.certPost', 'crtDutyName'], ['crewManage.library.tel', 'mobilePhone']),
      ['crewManage.library.birthday', 'birthday'],
      ['crewManage.basic.homeAddress', nativePlace],
      remark,
    ],
    status: ['crewManage.common.status', seafarerState],
  },
  // The name goes along with the id because the labour contract tab in seafarerTabs reads
  // seafarerName from the address.
  opens: ({ seafarerId, seafarerName }) => ({ name: 'CrewDetail', query: { seafarerId, seafarerName } }),
})
