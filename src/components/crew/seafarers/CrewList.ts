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
import { t } from '@/lang'
import { LabelledValue } from '@/shared/cells/lines'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { phrase } from '../phrase'
import { seafarerState } from './seafarerState'

/** Not sent until it is chosen. */
const start = {}
const times: [string, string] = [' 00:00:00', ' 23:59:59']
const birthdays = () => ({ min: new Date(1940, 0, 1), max: new Date() })

function nativePlace({ placeOfOriginProvValue: province, placeOfOriginCityValue: city }: Data): string | undefined {
  const known = [province && phrase(province, t('crew.basic.province')), city && phrase(city, t('crew.basic.city'))]
  return phrase(...known.filter(Boolean)) || undefined
}

/** A long remark ends with the line; the seafarer's record has all of it. */
const remark = ({ record }: { record: Data }) =>
  h('span', { class: 'van-ellipsis', style: 'display: block' }, [
    LabelledValue({ record, cell: ['crewManage.common.remarks', 'remark'] }),
  ])

export const CrewList = recordList({
  title: 'crewManage.library.title',
  page: crewSeafarerInfoGetPageBySeafarer,
  filters: [
    search('crewManage.library.placeHolder'),
    menu('cdis', certifiedDutyOptions),
    menu('seafarerStatus', seafarerStatusOptions),
    chips('outCompIds', 'zs.common.dispatchCompany', outsourcingCompanyOptions, { start }),
    chips('socialSecurityKey', 'crewManage.library.socialInsuranceType', socialSecurityOptions, { start }),
    chips('downBoardReasonKeys', 'crewManage.library.reason', disembarkReasonOptions, { start }),
    dateRange('beginBirthday', 'endBirthday', {
      title: 'crewManage.library.birthday',
      emptied: 'clears',
      reach: birthdays,
      start,
    }),
    dateRange('beginOnday', 'endOnday', {
      title: 'crewManage.library.planOnShipDate',
      emptied: 'clears',
      times,
      start,
    }),
    dateRange('beginOnBoardDate', 'endOnBoardDate', {
      title: 'crew.crewLibrary.embarkationDate',
      emptied: 'clears',
      times,
      start,
    }),
  ],
  card: {
    title: 'seafarerName',
    colon: '：',
    lines: [
      [
        ['crewManage.library.certPost', 'crtDutyName'],
        ['crewManage.library.tel', 'mobilePhone'],
      ],
      ['crewManage.library.birthday', 'birthday'],
      ['crewManage.basic.homeAddress', nativePlace],
      remark,
    ],
    status: ['crewManage.common.status', seafarerState],
  },
  opens: ({ seafarerId, seafarerName }) => ({ name: 'CrewDetail', query: { seafarerId, seafarerName } }),
})
