import {
  nonConformityReportFindInfoById,
  nonConformityReportFindPage,
  nonConformityReportStatusOptions,
} from '@/api/inspection'
import { fileLink } from '@/shared/cells/fileLink'
import { day } from '@/shared/cells/values'
import { reporter } from '@/shared/cells/whoAndWhen'
import { childCards } from '@/shared/records/sections'
import { reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** Where a ship or a department does not do what the safety management system asks. */
export const IncompatibleReportList = reportList({
  title: 'insp.title.incompatibleReport',
  page: nonConformityReportFindPage,
  ship: 'operationId',
  sheet: byStatusAndDate(nonConformityReportStatusOptions, ['inspectionDateStart', 'inspectionDateStartEnd']),
  lines: [
    ['insp.supply.shipDept', 'operationName'],
    ['word.inspectionType', 'inspectionType'],
    [
      ['insp.filter.checkDate', day('inspectionDate')],
      ['insp.supply.nonConformingQuantity', 'nonConformityReportNumber'],
    ],
    reporter(),
  ],
  opens: 'IncompatibleReportDetail',
})

export const IncompatibleReportDetail = reportDetail({
  title: 'insp.title.incompatibleReportDetail',
  record: nonConformityReportFindInfoById,
  items: 'details',
  tabs: [
    reportBasics([
      ['insp.supply.shipDept', 'operationName'],
      ['word.inspectionType', 'inspectionType'],
      ...reporter(),
      ['insp.filter.checkDate', day('inspectionDate')],
    ]),
    {
      title: 'insp.supply.nonConformingItems',
      sections: [
        childCards('details', {
          title: ['insp.supply.nonConformingDescribe', 'nonConformingDesc'],
          lines: [
            ['insp.supply.nonConformingNature', 'nonCompliance'],
            ['insp.supply.nonConformingType', 'nonConformingTypeName'],
            ['insp.supply.causeAnalysis', 'causeAnalysis'],
            ['insp.supply.correctiveMeasures', 'correctiveAction'],
            [
              ['insp.responsible', 'responsibleName'],
              ['insp.defect.planFinishDate', 'plannedCompletionDate'],
            ],
            [
              ['insp.supply.shoreBasedPrincipal', 'responsibilityName'],
              ['insp.supply.verificationDate', 'verificationDate'],
            ],
            [
              ['insp.supply.verificationPeople', 'verifier'],
              fileLink('word.files', 'appendixIds'),
            ],
            ['insp.supply.verificationSituation', 'verifySituation'],
          ],
        }),
      ],
    },
  ],
})
