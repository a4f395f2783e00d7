import { listOf, type Data } from '@/api/call'
import { certificateFindEarlier, certificateFindInList, certificateGetLatest } from '@/api/certificate'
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

/** `id` is that of the certificate, if the address contains it. */
export async function certificateOfSurvey(survey: Data, id?: unknown): Promise<Data | undefined> {
  const certificate = id && (await certificateGetLatest({ id }).catch(() => undefined))?.data
  // A wrong link could name another certificate than that of the survey.
  if (certificate && String(certificate.crtId) === String(survey.crtId)) return certificate
  const onThatDay = { surveyDateStart: survey.surveyDate, surveyDateEnd: survey.surveyDate }
  return (await currentVersion(survey, onThatDay)) ?? earlierVersion(survey)
}

/**
 * Returns the current version of a certificate if it has been renewed since the user opened `record`, which is the
 * certificate or one of its surveys. Nobody looks at an earlier version any more, or is reminded of its surveys.
 */
export async function renewedCertificate(record: Data): Promise<Data | undefined> {
  const earlier = await beforeSubmit(earlierVersion(record))
  if (!earlier) return
  const onSameShip = await beforeSubmit(currentVersion(record, { vesselIdArr: earlier.vesselId }))
  // The renewal may also have corrected the ship.
  const current = onSameShip ?? (await beforeSubmit(currentVersion(record, {})))
  if (!current) throw conflict(t('showMessage.renewedMeanwhile'))
  // The server may list the current version among the earlier ones.
  return String(current.version) === String(record.version) ? undefined : current
}
