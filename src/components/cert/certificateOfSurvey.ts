import { listOf, type Data } from '@/api/call'
import { certificateFindEarlier, certificateFindInList } from '@/api/certificate'
import { t } from '@/lang'
import { beforeSubmit } from '@/shared/submit/failure'
import { conflict } from '@/shared/submit/latestRecord'
import { userInfo } from '@/utils/session'

const allRows = { currentPage: 1, pageSize: 1000 }

/** The version that the survey belongs to, if the certificate has been renewed since. */
async function earlierVersion({ crtId, version }: Data): Promise<Data | undefined> {
  const { data } = await certificateFindEarlier({ ...allRows, crtId })
  return listOf(data?.records).find((earlier) => String(earlier.version) === String(version))
}

/** The current version. Only the list is sure to have it, and the list can't be searched by `crtId`. */
async function currentVersion({ crtId }: Data, filters: object): Promise<Data | undefined> {
  const { data } = await certificateFindInList({ ...allRows, companyId: userInfo().compId, ...filters })
  return listOf(data?.records).find((certificate) => String(certificate.crtId) === String(crtId))
}

export const certificateOfSurvey = async (survey: Data): Promise<Data | undefined> =>
  (await currentVersion(survey, { surveyDateStart: survey.surveyDate, surveyDateEnd: survey.surveyDate })) ??
  (await earlierVersion(survey))

/**
 * Returns the current version of the survey's certificate if a colleague has renewed it. The next survey has to be
 * filed under that version, because nobody is reminded of the surveys of an earlier one.
 */
export async function renewedCertificate(survey: Data): Promise<Data | undefined> {
  const earlier = await beforeSubmit(earlierVersion(survey))
  if (!earlier) return
  const current = await beforeSubmit(currentVersion(survey, { vesselIdArr: earlier.vesselId }))
  if (!current) throw conflict(t('showMessage.renewedMeanwhile'))
  // The server may list the current version among the earlier ones.
  return String(current.version) === String(survey.version) ? undefined : current
}
