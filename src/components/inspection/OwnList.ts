import { selfInspectionFindInfoById, selfInspectionFindPage, selfInspectionStatusOptions } from '@/api/inspection'
import { ownInspection } from '@/shared/approval/ways'
import { asSent, day } from '@/shared/cells/values'
import { reporter } from '@/shared/cells/whoAndWhen'
import { onApprovalScreens } from '@/shared/records/decisions'
import { childCards } from '@/shared/records/sections'
import { filesOfLine, handling, reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** What a ship found when it inspected itself. */
export const OwnList = reportList({
  title: 'insp.title.own',
  placeholder: 'insp.common.placeHolder',
  page: selfInspectionFindPage,
  sheet: byStatusAndDate(selfInspectionStatusOptions, ['inspectionDateStart', 'inspectionDateEnd']),
  lines: [
    [
      ['word.ship', 'vesselName'],
      ['word.inspectionType', 'typeName'],
    ],
    [
      ['insp.visit.portOfVisit', 'inspectionLocation'],
      ['insp.own.defectNum', 'defectNum'],
    ],
    [
      ['word.reportedBy', 'reporter'],
      ['insp.filter.checkDate', day('inspectionDate')],
    ],
  ],
  opens: 'OwnDetail',
})

export const OwnDetail = reportDetail({
  title: 'insp.title.ownDetail',
  record: selfInspectionFindInfoById,
  items: 'checkItem',
  decided: onApprovalScreens(ownInspection),
  tabs: [
    reportBasics([
      ['word.ship', 'vesselName'],
      ['word.inspectionType', 'typeName'],
      ...reporter('reporter', day('createDate')),
      ['insp.visit.portOfVisit', 'inspectionLocation'],
      ['insp.filter.checkDate', 'inspectionDate'],
      ['insp.visit.visitorName', 'inspectors'],
      ['word.voyage', 'voyageNumber'],
    ]),
    {
      title: 'insp.common.tabCheck',
      sections: [
        childCards('checkItem', {
          title: asSent('content'),
          lines: [
            ['insp.common.checkResult', 'result'],
            ['common.remark', 'remarks'],
          ],
        }),
      ],
    },
    {
      title: 'insp.common.tabDefect',
      sections: [
        childCards('projectDetails', {
          title: ['insp.supply.defectDescription', 'defectsOverview'],
          lines: [
            ['insp.supply.defectType', 'defectTypeName'],
            ['insp.defect.correctiveRequirements', 'correctionRequest'],
            ['insp.responsible', 'responsible'],
            ['insp.defect.planFinishDate', day('plannedCompletionDate')],
            ['insp.supply.handlingMode', handling],
            filesOfLine,
          ],
        }),
      ],
    },
  ],
})
