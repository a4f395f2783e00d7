/*
 * Holds what the résumé screens and the interview screens have in common: the badge of a card and
 * two tabs of the detail. A change here shows on both pairs of screens.
 */
import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { basicsTab, cells, filesCell, type RecordTab } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'

/** Shows whether the applicant has passed. Before the interview there is no badge. */
export function resultBadge({ interviewResult }: Data) {
  // Only these three values count as no result yet. A numeric 0 isn't among them and goes on to
  // the comparison below.
  if ([undefined, null, ''].includes(interviewResult)) return undefined
  // Code '1' gives the green badge, and every other result that gets this far gives the red one.
  // The texts are looked up at each call, so they follow the current language.
  return isCode(interviewResult, '1')
    ? { text: t('crewManage.assessInfo.thougth'), color: '#18cf77' }
    : { text: t('crewManage.assessInfo.noThrough'), color: '#ff4545' }
}

/** The tab with the applicant. `ofInterview` are further cells, which stand before the result. */
export const applicant = (ofInterview: Cell[] = []): RecordTab =>
  basicsTab(
    [
      ['common.name', 'seafarerName'],
      ['crewManage.assessInfo.applyPosition', 'dutyName'],
      ['crewManage.assessInfo.certPosition', 'certDutyName'],
      ['route.certificateLevel', 'certLevelName'],
      ['cw.payee.contactNumber', 'phone'],
      ['crew.basic.educationBackground', 'education'],
      ['crew.basic.idNumber', 'idNumber'],
      ['zs.common.birthday', 'birthdayDate'],
      ['crew.basic.age', 'seafarerAge'],
      ['route.outSourceCompany', 'ownedOutCompName'],
      ...ofInterview,
      ['crewManage.assessInfo.interviewResoult', 'interviewResults'],
    ],
    {
      title: 'crewManage.common.basicInfo',
      status: 'status',
      after: [filesCell('appendixFileUrl', 'common.appends')],
    },
  )

/**
 * A constant, since it needs no further cells, while applicant builds a new tab at each call. Both
 * details hold this same object, so changing it at run time would affect both.
 */
export const departmentOpinion: RecordTab = {
  title: 'crewManage.assessInfo.crewDepartmentOpinions',
  sections: [
    cells([
      ['crew.crewLibrary.sendShip', 'intendedShipName'],
      ['crewManage.assessInfo.juniorInterviewer', 'firstUserName'],
      ['crewManage.assessInfo.opinionContent', 'suggestionsDepartment'],
    ]),
  ],
}
