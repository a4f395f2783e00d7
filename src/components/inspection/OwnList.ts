/*
 * Lists the ships' own inspections and shows one with its checked items and defects. The list
 * filters by status and inspection date, and a card opens the detail by its name. The shared
 * report builders supply the frame of both screens, and the way a defect's handling and files are
 * shown comes from the same shared module. The detail also gets the approval buttons for this kind
 * of report.
 */
import { selfInspectionFindInfoById, selfInspectionFindPage, selfInspectionStatusOptions } from '@/api/inspection'
import { selfInspection } from '@/shared/approval/approvalMethods'
import { beside } from '@/shared/cells/lines'
import { dateOnly, raw } from '@/shared/cells/values'
import { screenButtons } from '@/shared/records/screenButtons'
import { childCards } from '@/shared/records/sections'
import { defectFiles, handling, reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** The results of inspections by the ships themselves. */
export const OwnList = reportList({
  title: 'insp.title.own',
  placeholder: 'insp.supply.ownPlaceHolder',
  fetchPage: selfInspectionFindPage,
  sheet: byStatusAndDate(selfInspectionStatusOptions, ['inspectionDateStart', 'inspectionDateEnd']),
  lines: [
    beside(['cg.parity.vesselName', 'vesselName'], ['insp.filter.checkType', 'typeName']),
    beside(['insp.visit.portOfVisit', 'inspectionLocation'], ['insp.own.defectNum', 'defectNum']),
    beside(['insp.own.reporter', 'reporter'], ['insp.common.checkDate', dateOnly('inspectionDate')]),
  ],
  opens: 'OwnDetail',
})

/**
 * The report holds two lists: `checkItem`, which is also named as `itemsField`, and
 * `projectDetails` with the defects. If the field of the checked items gets another name, it must
 * change both in `itemsField` and in the cards. The buttons are built from `selfInspection`, the
 * approval methods of this kind of report, so a copy of this screen for other reports needs its
 * own. The report date is taken from `createDate`, not from a field called `reportDate`.
 */
export const OwnDetail = reportDetail({
  title: 'insp.title.ownDetail',
  fetchRecord: selfInspectionFindInfoById,
  itemsField: 'checkItem',
  approvalButtons: screenButtons(selfInspection),
  tabs: [
    reportBasics([
      ['cg.parity.vesselName', 'vesselName'],
      ['wb.inspection.checkType', 'typeName'],
      ['insp.outside.reportPerson', 'reporter'],
      ['insp.supply.reportDate', dateOnly('createDate')],
      ['insp.visit.portOfVisit', 'inspectionLocation'],
      ['insp.filter.checkDate', 'inspectionDate'],
      ['insp.visit.visitorName', 'inspectors'],
      ['insp.outside.voyage', 'voyageNumber'],
    ]),
    {
      title: 'insp.common.tabCheck',
      sections: [
        childCards('checkItem', {
          title: raw('content'),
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
            ['insp.defect.planFinishDate', dateOnly('plannedCompletionDate')],
            ['insp.supply.handlingMode', handling],
            defectFiles,
          ],
        }),
      ],
    },
  ],
})
