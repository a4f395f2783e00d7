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
      ['operation.OperationalRewards02', 'assessmentMonth'],
      ['operation.OperationalRewards03', 'timeAwardAmount'],
      ['operation.OperationalRewards04', 'loadingAwardAmount'],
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
      title: 'operation.OperationalRewards09',
      sections: [
        childCards('details', {
          title: ['word.voyage', 'voyageNum'],
          lines: [
            ['word.route', 'voyageLine'],
            [
              ['operation.OperationalRewards13', 'loadingStandard'],
              ['operation.OperationalRewards14', 'loadingActual'],
            ],
            ['operation.OperationalRewards15', 'loadingDelay'],
            ['operation.OperationalRewards16', 'loadingReason'],
            [
              ['operation.OperationalRewards17', 'unloadingPortStandard'],
              ['operation.OperationalRewards18', 'unloadingPortActual'],
            ],
            ['operation.OperationalRewards19', 'unloadingPortDelay'],
            ['operation.OperationalRewards20', 'unloadingPortReason'],
            [
              ['operation.OperationalRewards21', 'assessmentStandard'],
              ['operation.OperationalRewards22', 'assessmentActual'],
            ],
            ['operation.OperationalRewards23', 'assessmentDelay'],
            ['operation.OperationalRewards24', 'assessmentReason'],
          ],
        }),
      ],
    },
    {
      title: 'operation.OperationalRewards10',
      sections: [
        textBlock('safetyIndexAssessment', 'operation.OperationalRewards25'),
        textBlock(joined('\n', 'voyageAwardEvaluation', 'voyageEvaluation'), 'operation.OperationalRewards26'),
        heading('operation.OperationalRewards27'),
        cells([
          ['operation.voyageCount', 'timeAwardVoyage'],
          ['operation.OperationalRewards29', 'timePeopleNum'],
          ['word.amount', 'timeAwardAmount'],
        ]),
        heading('operation.OperationalRewards31'),
        cells([
          ['operation.voyageCount', 'loadingAwardVoyage'],
          ['operation.OperationalRewards29', 'loadingPeopleNum'],
          ['word.amount', 'loadingAwardAmount'],
        ]),
        heading('word.total'),
        cells([['word.total', 'totalVoyage']]),
      ],
    },
  ],
})
