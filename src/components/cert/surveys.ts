/*
 * Describes the list tab with a certificate's surveys: how its pages are requested, how a survey
 * becomes a card, and which buttons the card offers. The user's rights and the survey's finish
 * date decide which buttons appear.
 */
import { certificateSurveyDelete, certificateSurveyGetPage } from '@/api/certificate'
import { t } from '@/lang'
import { beside } from '@/shared/cells/lines'
import { numeric } from '@/shared/cells/values'
import type { TabList } from '@/shared/lists/rowsInTab'
import { toNumber } from '@/utils/numbers'
import { isHaveRule } from '@/utils/permissions'
import { deleteIfConfirmed } from './deleteIfConfirmed'

export const maySurvey = () => isHaveRule('CertificateManage-CheckCrt')

/** The planned and completed surveys of a certificate's current version. */
export const surveys: TabList = {
  fetchPage: certificateSurveyGetPage,
  // The version limits the list to surveys of this version of the certificate.
  query: ({ crtId, version }) => ({ compId: undefined, crtId, version }),
  // This id is the certificate's; the buttons below receive the survey as their record.
  card: ({ id }) => ({
    title: ['zs.common.testItems', 'surveyItem'],
    colon: '：',
    lines: [
      ['zs.common.InspectionAgency', 'surveyBody'],
      beside(
        ['zs.common.windowPeriodBefore', numeric('windowPeriodFront')],
        ['zs.common.windowPeriodAfter', numeric('windowPeriodBack')],
      ),
      beside(['zs.common.surveyDate', 'surveyDate'], ['zs.crtDetail.surveyFinishDate', 'surveyFinishDate']),
      beside(
        ['zs.crtDetail.surveyCost', ({ surveyCost }) => (toNumber(surveyCost) ? surveyCost : undefined)],
        ['zs.crtDetail.inspector', 'operatorUserName'],
      ),
      ['common.remark', 'remark'],
    ],
    buttons: [
      {
        text: () => t('route.delete'),
        shown: () => isHaveRule('CertificateManage-DeleteCrt'),
        // The request sits in a callback, so deleteIfConfirmed decides whether it is sent.
        tap: ({ surveyId, surveyItem }) =>
          deleteIfConfirmed(`survey ${surveyId}`, surveyItem, () =>
            certificateSurveyDelete(`surveyId=${encodeURIComponent(surveyId)}`),
          ),
        danger: true,
      },
      {
        text: () => t('route.certificateEndCheck'),
        // A survey without a finish date is still open; a completed one can't be completed again
        // from here.
        shown: ({ surveyFinishDate }) => maySurvey() && !surveyFinishDate,
        tap: ({ surveyId }) => ({ name: 'CertCheckComplete', query: { id, surveyId } }),
      },
    ],
  }),
}
