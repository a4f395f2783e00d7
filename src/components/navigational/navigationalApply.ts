import type { Data } from '@/api/call'
import { codeRow } from '@/api/codes'
import {
  navigationApplyPurGetOneById,
  navigationApplyPurGetPageBy,
  navigationApplyStatusOptions,
} from '@/api/navigational'
import { shipOptions } from '@/api/shared'
import { withoutReapplying } from '@/shared/approval/ways'
import { approvalState } from '@/shared/cells/approvalState'
import { day, twin } from '@/shared/cells/values'
import { applicant } from '@/shared/cells/whoAndWhen'
import { dates, departments, menu, search, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { onApprovalScreens } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, lineGroups, remark } from '@/shared/records/sections'
import { naviApplyHistory } from './histories'

/** How far the review is, and where there was none, the application itself. */
const status = approvalState('statusValue', twin)

export const navigationalApplyList = recordList({
  title: 'route.navigationalApply',
  page: navigationApplyPurGetPageBy,
  query: { deptNo: '' },
  filters: [
    search('navigational.apply.placeHolder'),
    workQueue('navigationQueryType'),
    menu('vesselId', shipOptions),
    departments(),
    statuses(navigationApplyStatusOptions, 'statusValue'),
    dates('applStartDate', 'applEndDate', 'word.applicationDate'),
  ],
  card: {
    title: 'title',
    colon: '：',
    lines: [
      ['word.ship', 'vesselName'],
      ['word.applicationNo', 'applNo'],
      applicant('applUserName', day('createDate')),
      ['navigational.apply.applyContent', 'applContent'],
    ],
    status: ['common.status', status],
  },
  opens: ({ applId }) => ({ name: 'navigationalApplyDetail', query: { id: applId } }),
})

/** The name of the type, or its code if the company has none for it. */
const applicationType = ({ applTypeId }: Data) =>
  codeRow('APPL_TYPE', applTypeId)?.parameterValue || applTypeId || undefined

/** The steps of its review are found by the application's own id. */
const application: typeof navigationApplyPurGetOneById = async (asked) => {
  const { data, ...answer } = await navigationApplyPurGetOneById(asked)
  return { ...answer, data: { ...data, workflowId: (asked as Data).id } }
}

/** The charts and publications that a ship applies for. */
export const navigationalApplyDetail = recordDetail({
  title: 'navigational.apply.applyDetail',
  record: application,
  unpack: ({ applyInfo, applyDetailInfos, taskId, workflowId }) => ({
    ...applyInfo,
    applyDetailInfos,
    taskId,
    workflowId,
  }),
  histories: naviApplyHistory,
  decided: onApprovalScreens(withoutReapplying),
  tabs: [
    basics(
      [
        ['word.applicationNo', 'applNo'],
        ['navigational.supply.ship', 'vesselName'],
        ['word.department', 'deptNo'],
        ...applicant('applUserName', 'applOperateDate'),
        ['word.applicationType', applicationType],
        ['word.requiredBy', 'demandDate'],
        ['word.requiredAt', 'demandPlace'],
        ['word.title', 'title'],
      ],
      {
        title: 'common.basicInfo',
        status: twin('statusValue'),
        after: [remark('remark'), filesCell('appendixId')],
      },
    ),
    {
      title: 'navigational.apply.applyDetailed',
      sections: [
        lineGroups({
          groups: 'applyDetailInfos',
          heading: { title: ['word.category', 'typeName'] },
          lines: 'details',
          card: {
            title: 'mcName',
            colon: ': ',
            lines: [
              [
                ['word.chartNo', 'mcNumber'],
                ['word.editionOnBoard', 'publishVersion'],
              ],
              [
                ['word.unit', 'measurementUnit'],
                ['navigational.supply.latestVersion', 'newVersion'],
              ],
              [
                ['navigational.quantityOnBoard', 'storeQuantity'],
                ['word.editionRequested', 'applVersion'],
              ],
              [
                ['word.quantityRequested', 'applQuantity'],
                ['word.quantityApproved', 'verifyQuantity'],
              ],
              ['navigational.apply.buyReason', 'reason'],
              ['word.description', 'mapDescription'],
              ['word.remarks', 'remark'],
            ],
          },
        }),
      ],
    },
  ],
})
