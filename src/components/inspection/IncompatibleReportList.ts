/*
 * Lists the reports of non-conformities and shows one of them with its items. Both screens come
 * from the builders that the inspection reports share, so only the fields, requests and labels
 * stand here. The list filters by status and inspection date, and a card opens the detail by its
 * name. Among the inspection lists here, this one names its own `shipField`, since its reports
 * call the ship or department `operationId` and `operationName`.
 */
import {
  nonConformityReportFindInfoById,
  nonConformityReportFindPage,
  nonConformityReportStatusOptions,
} from '@/api/inspection'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { dateOnly } from '@/shared/cells/values'
import { childCards } from '@/shared/records/sections'
import { reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** Reports of ships or departments that don't conform to the safety management system. */
export const IncompatibleReportList = reportList({
  title: 'insp.title.incompatibleReport',
  fetchPage: nonConformityReportFindPage,
  shipField: 'operationId',
  sheet: byStatusAndDate(nonConformityReportStatusOptions, ['inspectionDateStart', 'inspectionDateStartEnd']),
  lines: [
    ['insp.supply.shipDept', 'operationName'],
    ['insp.filter.checkType', 'inspectionType'],
    beside(
      ['insp.filter.checkDate', dateOnly('inspectionDate')],
      ['insp.supply.nonConformingQuantity', 'nonConformityReportNumber'],
    ),
    beside(['insp.own.reporter', 'reporter'], ['insp.supply.reportDate', dateOnly('reportDate')]),
  ],
  opens: 'IncompatibleReportDetail',
})

/**
 * `itemsField` and the cards of the second tab must name the same field, `details`; change them
 * together. Each entry there becomes one card, which follows the item from its description and
 * cause to the correction and its verification. Related values share a line, such as the
 * responsible person and the planned date. `dateOnly` wraps the two dates of the report in the
 * first tab, while the dates of the items are named directly and go to the card without it.
 */
export const IncompatibleReportDetail = reportDetail({
  title: 'insp.title.incompatibleReportDetail',
  fetchRecord: nonConformityReportFindInfoById,
  itemsField: 'details',
  tabs: [
    reportBasics([
      ['insp.supply.shipDept', 'operationName'],
      ['insp.filter.checkType', 'inspectionType'],
      ['insp.outside.reportPerson', 'reporter'],
      ['insp.supply.reportDate', dateOnly('reportDate')],
      ['insp.filter.checkDate', dateOnly('inspectionDate')],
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
            beside(
              ['zs.common.responsible', 'responsibleName'],
              ['insp.defect.planFinishDate', 'plannedCompletionDate'],
            ),
            beside(
              ['insp.supply.shoreBasedPrincipal', 'responsibilityName'],
              ['insp.supply.verificationDate', 'verificationDate'],
            ),
            beside(['insp.supply.verificationPeople', 'verifier'], fileLink('cg.oilPurchase.appendix', 'appendixIds')),
            ['insp.supply.verificationSituation', 'verifySituation'],
          ],
        }),
      ],
    },
  ],
})
