import { operatingIncentivesFindInfoById, operatingIncentivesGetPage } from '@/api/operation/plans'
import { newsRegulatoryInforProcessingSelfHandleWorkFlow, shipOptions } from '@/api/shared'
import { joined } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { inDialog } from '@/shared/records/inDialog'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, cells, childCards, heading, remark, textBlock } from '@/shared/records/sections'

export const reward = recordList({
  title: 'operation.OperationalRewards',
  page: operatingIncentivesGetPage,
  filters: [
    search('word.shipOrAuthor', { start: {} }),
    workQueue('statusType'),
    menu('vesselId', shipOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['operation.monthAssessed', 'assessmentMonth'],
      ['operation.timeAwardAmount', 'timeAwardAmount'],
      ['operation.loadingAwardAmount', 'loadingAwardAmount'],
      ['word.total', 'totalVoyage'],
      ...maker('reporter', 'reportDate'),
    ],
    status: ['common.status', 'statusName'],
  },
  opens: 'rewardInfo',
})

/** How long each voyage should have taken, how long it took, and what the crew gets for it. */
export const rewardInfo = recordDetail({
  title: 'operation.OperationalRewardsInfo',
  record: operatingIncentivesFindInfoById,
  decided: inDialog({
    decide: (record, { approved, auditMind }) =>
      newsRegulatoryInforProcessingSelfHandleWorkFlow({ ...record, approved, auditMind, needReapply: !approved }),
    approveLabel: 'word.passReview',
  }),
  tabs: [
    basics([['word.ship', 'vesselName'], ['word.month', 'assessmentMonth'], ...maker('reporter', 'reportDate')], {
      after: [remark(), filesCell('appendix')],
    }),
    {
      title: 'operation.voyagesAssessed',
      sections: [
        childCards('details', {
          title: ['word.voyage', 'voyageNum'],
          lines: [
            ['word.route', 'voyageLine'],
            [
              ['operation.loadingStandard', 'loadingStandard'],
              ['operation.loadingActual', 'loadingActual'],
            ],
            ['operation.loadingDelay', 'loadingDelay'],
            ['operation.loadingDelayReason', 'loadingReason'],
            [
              ['operation.dischargeStandard', 'unloadingPortStandard'],
              ['operation.dischargeActual', 'unloadingPortActual'],
            ],
            ['operation.dischargeDelay', 'unloadingPortDelay'],
            ['operation.dischargeDelayReason', 'unloadingPortReason'],
            [
              ['operation.assessmentStandard', 'assessmentStandard'],
              ['operation.assessmentActual', 'assessmentActual'],
            ],
            ['operation.assessmentDelay', 'assessmentDelay'],
            ['operation.assessmentDelayReason', 'assessmentReason'],
          ],
        }),
      ],
    },
    {
      title: 'operation.awardSummary',
      sections: [
        textBlock('safetyIndexAssessment', 'operation.safetyIndex'),
        textBlock(joined('\n', 'voyageAwardEvaluation', 'voyageEvaluation'), 'operation.voyageEvaluation'),
        heading('operation.timeAward'),
        cells([
          ['operation.voyageCount', 'timeAwardVoyage'],
          ['operation.people', 'timePeopleNum'],
          ['word.amount', 'timeAwardAmount'],
        ]),
        heading('operation.loadingAward'),
        cells([
          ['operation.voyageCount', 'loadingAwardVoyage'],
          ['operation.people', 'loadingPeopleNum'],
          ['word.amount', 'loadingAwardAmount'],
        ]),
        heading('word.total'),
        cells([['word.total', 'totalVoyage']]),
      ],
    },
  ],
})
