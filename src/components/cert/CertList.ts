/*
 * Builds the list of a company's certificates with its filters, its warnings and the buttons for
 * deleting, surveying and renewing. The address takes part twice: `sta` preselects a status, and
 * `src=home` is handled by a route guard before the list is even created. The buttons appear
 * according to the user's permissions, and they either submit something or return the screen to go
 * to. The survey button depends on `surveyDate` both for its text and for its target.
 */
import type { RouteLocation } from 'vue-router'
import type { Data } from '@/api/call'
import { certificateDelete, certificateGetDetail, certificateGetPage, issuingAgencyOptions } from '@/api/certificate'
import { allOption } from '@/api/optionList'
import { userShips } from '@/api/shared'
import { localized, type MessageKey, t } from '@/lang'
import { isBrowserAt, type Target } from '@/router/navigation'
import type { RouteName } from '@/router/table'
import type { Mark } from '@/shared/cells/card'
import { beside } from '@/shared/cells/lines'
import { formDates } from '@/shared/forms/dates'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { queue, type QueueEntry } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { isHaveRule } from '@/utils/permissions'
import { userInfo } from '@/utils/session'
import AddCertificate from './AddCertificate.vue'
import { deleteIfConfirmed } from './deleteIfConfirmed'
import { dueDate } from './dueDate'
import { shipName } from './shipName'

/**
 * Created once, when the module loads, and shared by all visits to the list. `userInfo` is handed
 * over as a function, not as its result.
 */
const ownShips = userShips(undefined, userInfo)

/**
 * The empty value stands for no selection and is also the default of `sta`, so an address without
 * `sta` starts with the first entry. `sta=check` starts with the third.
 */
const statusEntries: QueueEntry[] = [
  { text: 'zs.common.status', value: '' },
  { text: 'zs.common.change', value: 'change', counted: true },
  { text: 'zs.common.check', value: 'check', counted: true },
]

/**
 * Both date filters go through this function, so that the ranges for maturity and survey dates
 * behave the same.
 */
const dateFilter = (from: string, to: string, title: MessageKey) =>
  dateRange(from, to, title, {
    cancel: 'keeps',
    placeholders: ['zs.common.startDate', 'zs.common.endDate'],
    reach: formDates,
  })

/** The more urgent of the warnings about the certificate and its survey. */
function warningOf({ crtWarning, surveyWarning }: Data): Mark | undefined {
  // Has to be tested before the milder warnings. With `warningChange` for the certificate and
  // `dangerCheck` for its survey, both conditions hold, and the mark must show the overdue survey.
  if (crtWarning === 'dangerChange' || surveyWarning === 'dangerCheck') {
    return { icon: 'warning', color: 'var(--refused)', meaning: t('zs.common.overdueType') }
  }
  // Reached when nothing is overdue. If this fails too, the function returns undefined and the
  // card has no mark.
  if (crtWarning === 'warningChange' || surveyWarning === 'warningCheck') {
    return { icon: 'clock', color: 'var(--van-orange)', meaning: t('zs.common.warningState') }
  }
}

/** Completes the survey that is scheduled, or schedules one. */
async function surveyForm({ id, crtId, version, surveyDate }: Data): Promise<Target | undefined> {
  // Without a survey date no survey is scheduled, so there is no survey id to look up and the
  // request below is skipped.
  if (!surveyDate) return { name: 'CertCheckAdd', query: { id, crtId, version, isCertList: 1 } }
  // The id of the survey is taken from the certificate's details, which costs a request on each
  // tap. A failure becomes undefined instead of an exception.
  const response = await certificateGetDetail({ id }).catch(() => undefined)
  const surveyId = response?.data?.crtSurvey?.surveyId
  // If the request failed or the certificate has no survey, there is no target, so the form for
  // completing is never opened without the id of its survey.
  return surveyId && { name: 'CertCheckComplete', query: { id, surveyId } }
}

/** The certificates of all ships. Those that expire soon or need a survey are marked. */
const list = recordList(({ sta = '' }) => ({
  title: 'funs.funCBZS',
  fetchPage: certificateGetPage,
  // A function, so the company is read from the session when the query is made, not when the
  // module loads. `orderColunm` is a key of the request, spelled the same in the settlement lists;
  // correcting it here would change what is sent.
  query: () => ({ compId: undefined, companyId: userInfo().compId, orderColunm: 'crtName' }),
  filters: [
    search('zs.common.certificateName', { field: 'crtName' }),
    menu('vesselIdArr', () => [allOption('zs.common.allShips'), ...ownShips()]),
    // The address can preselect a status.
    queue('crtStatus', statusEntries, sta),
    menu('issueDeptIdArr', issuingAgencyOptions),
    dateFilter('endDateStart', 'endDateEnd', 'zs.common.maturityDate'),
    dateFilter('surveyDateStart', 'surveyDateEnd', 'zs.common.surveyDate'),
  ],
  card: {
    mark: warningOf,
    title: localized('crtName'),
    colon: '：',
    lines: [
      // Without the ship, the user could delete or renew the certificate of another ship, which has the same name.
      ['zs.common.shipName', shipName],
      beside(['zs.common.crtCoding', 'crtNo'], dueDate('zs.common.surveyDate', 'surveyDate')),
      beside(
        ['zs.common.issuingAgency', 'issueDept'],
        dueDate('zs.common.maturityDate', 'endDate', 'zs.common.neverExpires'),
      ),
    ],
    buttons: [
      {
        // The texts of the buttons are functions because `t` has to run when the button is shown;
        // a text made earlier could be in another language.
        text: () => t('route.delete'),
        // The permission is likewise asked for when the button is shown.
        shown: () => isHaveRule('CertificateManage-DeleteCrt'),
        // The parameter is a query string put together by hand, so the id has to be encoded: an id
        // such as `a&b` would otherwise end at the `&`. The name is passed as the subject of the
        // question to the user.
        tap: ({ id, crtName }) =>
          deleteIfConfirmed(`certificate ${id}`, crtName, () => certificateDelete(`id=${encodeURIComponent(id)}`)),
        danger: true,
      },
      {
        // Tests `surveyDate` just as `surveyForm` does. The two have to change together, or the
        // button would announce one form and open the other.
        text: ({ surveyDate }) => t(surveyDate ? 'route.certificateEndCheck' : 'route.certificateAddCheck'),
        shown: () => isHaveRule('CertificateManage-CheckCrt'),
        tap: surveyForm,
      },
      {
        // Renewal always opens the form, whatever the warnings say; the button depends on the
        // permission alone.
        text: () => t('route.certificateChange'),
        shown: () => isHaveRule('CertificateManage-ChangeCrt'),
        tap: ({ id }) => ({ name: 'CertChange', query: { id } }),
      },
    ],
  },
  // `id` and `crtId` are different keys: `id` is used to load or delete a certificate, while
  // `crtId` is what links its surveys to it.
  opens: ({ id, crtId }) => ({ name: 'CertDetail', query: { id, crtId } }),
  backTo: 'Fun',
  followUps: ['CertDetail', 'CertChange', 'CertAdd'],
  reloadOnReturn: false,
  action: AddCertificate,
}))

/** With `src=home`, the address opens the form for a new certificate instead. */
const beforeRouteEnter = (to: RouteLocation) =>
  to.query.src === 'home' ? { name: 'CertAdd' satisfies RouteName, replace: isBrowserAt(to) } : true

/**
 * The router looks for `beforeRouteEnter` on the component itself, so the guard is added to the
 * object that `recordList` returned. It runs before the component is created, so an address with
 * `src=home` doesn't load the list first.
 */
export const CertList = Object.assign(list, { beforeRouteEnter })
