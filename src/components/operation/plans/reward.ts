/*
 * Lists the awards of ships by month and shows one of them with the buttons to approve or reject
 * it. The card and the detail read the same record fields for the two amounts and the total, so
 * both follow what the server worked out; no delay or amount is calculated here. In the detail,
 * the second tab has a card for each entry of details, with standard and actual times side by
 * side, and the third has the evaluation and the money. Its two groups of cells share labels, so
 * only the headings above tell the time award from the loading award.
 */
import { operatingIncentivesFindInfoById, operatingIncentivesGetPage } from '@/api/operation/plans'
import { newsRegulatoryInforProcessingSelfHandleWorkFlow, purchaseShipOptions } from '@/api/shared'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { joined } from '@/shared/cells/values'
import { dateRange, menu, search } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { dialogButtons } from '@/shared/records/dialogButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells, childCards, filesCell, heading, remark, textBlock } from '@/shared/records/sections'

/**
 * The names given to the filters differ from those of voyageSchedule: the queue goes by statusType
 * and the period starts with beginDate, where that list has statusFlagArr and startDate. They
 * can't be copied from one list to the other. The total on the card has its own label, though the
 * detail shows the same totalVoyage field under another one.
 */
export const reward = recordList({
  title: 'operation.OperationalRewards',
  fetchPage: operatingIncentivesGetPage,
  filters: [
    search('operation.OperationalRewards01', { initial: {} }),
    workQueue('statusType'),
    menu('vesselId', purchaseShipOptions),
    dateRange('beginDate', 'endDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['operation.OperationalRewards02', 'assessmentMonth'],
      ['operation.OperationalRewards03', 'timeAwardAmount'],
      ['operation.OperationalRewards04', 'loadingAwardAmount'],
      ['operation.OperationalRewards05', 'totalVoyage'],
      ...createdBy('reporter', 'reportDate'),
    ],
    status: ['operation.OperationalRewards08', 'statusName'],
  },
  opens: 'rewardInfo',
})

/** How long each voyage should have taken, how long it took, and what the crew gets for it. */
export const rewardInfo = recordDetail({
  title: 'operation.OperationalRewardsInfo',
  fetchRecord: operatingIncentivesFindInfoById,
  approvalButtons: dialogButtons({
    // The whole record goes back with the decision. It is spread first so that the three values
    // after it replace fields of the same name; spread last, an old approved or auditMind of the
    // record would win over what the user just chose. needReapply is the opposite of approved: a
    // rejection sends approved false and needReapply true, an approval sends true and false.
    decide: (record, { approved, auditMind }) =>
      newsRegulatoryInforProcessingSelfHandleWorkFlow({ ...record, approved, auditMind, needReapply: !approved }),
    approveLabel: 'notice.noticeMainXXVal.btn4',
  }),
  tabs: [
    basicsTab(
      [
        ['navigation.shipSupply.shipName', 'vesselName'],
        ['oil.common.month', 'assessmentMonth'],
        ...createdBy('reporter', 'reportDate'),
      ],
      { after: [remark(), filesCell('appendix')] },
    ),
    {
      title: 'operation.OperationalRewards09',
      sections: [
        childCards('details', {
          title: ['operation.OperationalRewards11', 'voyageNum'],
          lines: [
            ['operation.OperationalRewards12', 'voyageLine'],
            beside(
              ['operation.OperationalRewards13', 'loadingStandard'],
              ['operation.OperationalRewards14', 'loadingActual'],
            ),
            ['operation.OperationalRewards15', 'loadingDelay'],
            ['operation.OperationalRewards16', 'loadingReason'],
            beside(
              ['operation.OperationalRewards17', 'unloadingPortStandard'],
              ['operation.OperationalRewards18', 'unloadingPortActual'],
            ),
            ['operation.OperationalRewards19', 'unloadingPortDelay'],
            ['operation.OperationalRewards20', 'unloadingPortReason'],
            beside(
              ['operation.OperationalRewards21', 'assessmentStandard'],
              ['operation.OperationalRewards22', 'assessmentActual'],
            ),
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
          ['operation.OperationalRewards28', 'timeAwardVoyage'],
          ['operation.OperationalRewards29', 'timePeopleNum'],
          ['operation.OperationalRewards30', 'timeAwardAmount'],
        ]),
        heading('operation.OperationalRewards31'),
        cells([
          ['operation.OperationalRewards28', 'loadingAwardVoyage'],
          ['operation.OperationalRewards29', 'loadingPeopleNum'],
          ['operation.OperationalRewards30', 'loadingAwardAmount'],
        ]),
        heading('operation.OperationalRewards32'),
        cells([['operation.OperationalRewards32', 'totalVoyage']]),
      ],
    },
  ],
})
