/*
 * Declares the list of orders to exchange ballast water and the detail screen of one order. The
 * detail has no transform, so its tabs read the record as it was fetched and have to allow for
 * missing lines themselves. Each line's title is put together by `transfer`, which turns the
 * barges A and B into "由A至B".
 */
import type { Data } from '@/api/call'
import { changeNoticeInfoFindInfoById, changeNoticeInfoFindPage, monitorChangeNoticeInfoStatusOptions } from '@/api/sea'
import { createdBy } from '@/shared/cells/createdBy'
import { noValue, valueOf } from '@/shared/cells/values'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells, childCards, filesCell, heading, remark, when } from '@/shared/records/sections'
import { ballastFilters } from './filters'
import SignatureCell from './SignatureCell.vue'

/** Orders to ships to exchange their ballast water. */
export const changeNotice = recordList({
  title: 'sea.changeNotice',
  fetchPage: changeNoticeInfoFindPage,
  filters: ballastFilters('sea.applUserNameNo', monitorChangeNoticeInfoStatusOptions),
  card: {
    title: 'code',
    lines: [
      ['navigation.shipSupply.shipName', 'vesselName'],
      ['sea.workingHours', 'workDate'],
      ...createdBy(),
    ],
    status: 'statusName',
  },
  opens: 'changeNoticeDetail',
})

/** The text is Chinese in both languages. */
const transfer = (line: Data) => `由${valueOf(line, 'bargeBy')}至${valueOf(line, 'bargeTo')}`

/**
 * The end of the job is a fixed cell without a value from the record. The tab with the changes has
 * no `shown` condition, so it remains when `details` is missing, and the optional chaining keeps
 * the test on the length from failing. The last line of a card joins two numbers with a slash and
 * puts 0 for a missing one: 50 and nothing give "50/0".
 */
export const changeNoticeDetail = recordDetail({
  title: 'sea.changeNoticeDetail',
  fetchRecord: changeNoticeInfoFindInfoById,
  tabs: [
    basicsTab(
      [
        ['navigation.shipSupply.shipName', 'vesselName'],
        ...createdBy(),
      ],
      {
        after: [
          remark(),
          heading('sea.receiveInformation'),
          cells([
            ['sea.recipient', 'receiverName'],
            ['sea.jobStartTime', 'workDate'],
            ['sea.jobEndTime', noValue],
          ]),
          { component: SignatureCell },
          filesCell(),
        ],
      },
    ),
    {
      title: 'sea.changeDetails',
      sections: when(({ details }) => details?.length, [
        childCards('details', {
          title: ['sea.barge', transfer],
          lines: [
            ['sea.injectionModuleName', 'injectionTankName'],
            ['sea.injectionRequirements', 'injectionRequirements'],
            ['sea.tankWereExcluded', 'dischargeTankName'],
            [
              'sea.ruleOutRequirements',
              ({ dischargeRequirements, outStoreQuantity }) => `${dischargeRequirements || 0}/${outStoreQuantity || 0}`,
            ],
          ],
        }),
      ]),
    },
  ],
})
