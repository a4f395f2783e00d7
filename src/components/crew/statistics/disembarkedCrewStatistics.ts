/*
 * Builds the list of seafarers who have left a ship, with filters for ship, reason, duty and date,
 * through recordList. It describes no target for a record, so the card holds all that this list
 * has to tell.
 */
import {
  disembarkationStatisticsGetPageByCondition,
  disembarkReasonOptionsWithAll,
  dutyChineseNameOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { beside } from '@/shared/cells/lines'
import { dateOnly, raw } from '@/shared/cells/values'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

/**
 * The disembarkation date goes through dateOnly, while the reason is shown from its text field and
 * filtered by its key, downBoardReasonKey.
 */
export const disembarkedCrewStatistics = recordList({
  title: 'crew.statisticalAnalysis.disembarkedCrewStatistics',
  fetchPage: disembarkationStatisticsGetPageByCondition,
  // Both order fields are part of the query from the start, besides whatever the filters add.
  query: () => ({ orderColumn: '', order: '' }),
  filters: [
    search('crew.statisticalAnalysis.placeHolder'),
    menu('vesselId', shipOptions),
    menu('downBoardReasonKey', disembarkReasonOptionsWithAll),
    chips('dutyId', 'login.registerPost', dutyChineseNameOptions),
    dateRange('starDate', 'endDate', 'crew.crewLibrary.disembarkationDate'),
  ],
  card: {
    title: raw('seafarerName'),
    colon: '：',
    lines: [
      beside(['crewManage.evaluation.shipPosition', 'dutyName'], ['zs.common.shipName', 'vesselName']),
      beside(['deploy.disembarkationDate', dateOnly('downBoardDate')], ['deploy.disembarkReason', 'downBoardReasonValue']),
      ['crew.basic.mobileNum', 'mobilePhone'],
    ],
  },
})
