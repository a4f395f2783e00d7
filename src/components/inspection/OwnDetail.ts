/*
 * Shows the result of a ship's own inspection in three tabs: basic data, checked items and
 * defects. The fetched report passes through `unpack` before the tabs read it. In the defects tab,
 * `handling` joins the method and the department: "Repair" and "Deck" give "Repair; Deck", and
 * without a department just "Repair" remains. Without a method it returns the empty value itself,
 * even if a department is given.
 */
import type { Data } from '@/api/call'
import { selfInspectionFindInfoById } from '@/api/inspection'
import { fileLink } from '@/shared/lists/fileLink'
import { onApprovalScreens } from '@/shared/records/decisions'
import { approvalHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { attachments, basics, childCards, remark, statusLine } from '@/shared/records/sections'
import { asSent, day, firstOf } from '@/shared/records/values'
import { listIn } from './listIn'

/** How a defect is dealt with, and by which department; without the former, nothing is settled yet. */
const handling = ({ processingMethodName, processingMethodDeptName }: Data) =>
  processingMethodName && [processingMethodName, processingMethodDeptName].filter(Boolean).join('; ')

/** What a ship found when it inspected itself. */
export const OwnDetail = recordDetail({
  title: 'insp.title.ownDetail',
  record: selfInspectionFindInfoById,
  // `checkItem` doesn't go to the cards as the server sends it; `listIn` first turns it into what
  // the `checkItem` cards below read. The spread comes first, so that the new value replaces the
  // old one, and it makes a new object, so the fetched report itself keeps its `checkItem`. The
  // other fields, `projectDetails` among them, pass through unchanged.
  unpack: (report) => ({ ...report, checkItem: listIn(report.checkItem) }),
  histories: approvalHistory,
  decided: onApprovalScreens(() => ({ routeName: '' })),
  tabs: [
    basics(
      [
        ['insp.supply.reportNo', 'serialNumber'],
        ['cg.parity.vesselName', 'vesselName'],
        ['wb.inspection.checkType', 'typeName'],
        ['insp.outside.reportPerson', 'reporter'],
        ['insp.supply.reportDate', day('createDate')],
        ['insp.visit.portOfVisit', 'inspectionLocation'],
        ['insp.filter.checkDate', 'inspectionDate'],
        ['insp.visit.visitorName', 'inspectors'],
        ['insp.outside.voyage', 'voyageNumber'],
      ],
      {
        title: 'insp.common.tabBase',
        before: [statusLine(firstOf('approveStatus', 'status'))],
        after: [remark(), attachments('appendixIds', 'oil.common.file')],
      },
    ),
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
            ['insp.defect.executionPerson', 'responsible'],
            ['insp.defect.planFinishDate', day('plannedCompletionDate')],
            ['insp.supply.handlingMode', handling],
            fileLink('common.file'),
          ],
        }),
      ],
    },
  ],
})
