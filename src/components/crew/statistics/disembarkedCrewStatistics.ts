import {
  disembarkationStatisticsGetPageByCondition,
  disembarkReasonOptionsWithAll,
  dutyChineseNameOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { asSent, day } from '@/shared/cells/values'
import { chips, dates, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

export const disembarkedCrewStatistics = recordList({
  title: 'crew.statisticalAnalysis.disembarkedCrewStatistics',
  page: disembarkationStatisticsGetPageByCondition,
  query: () => ({ orderColumn: '', order: '' }),
  filters: [
    search('crew.statisticalAnalysis.placeHolder'),
    menu('vesselId', shipOptions),
    menu('downBoardReasonKey', disembarkReasonOptionsWithAll),
    chips('dutyId', 'word.position', dutyChineseNameOptions),
    dates('starDate', 'endDate', 'crewManage.allocateContract.downDate'),
  ],
  card: {
    title: asSent('seafarerName'),
    colon: '：',
    lines: [
      [
        ['word.position', 'dutyName'],
        ['word.ship', 'vesselName'],
      ],
      [
        ['crewManage.allocateContract.downDate', day('downBoardDate')],
        ['crewManage.allocate.downReason', 'downBoardReasonValue'],
      ],
      ['word.mobileNumber', 'mobilePhone'],
    ],
  },
})
