/*
 * Defines the list of applications and the detail screen it leads to. Opening a card passes the
 * application's id in the route; `fetchApplication` loads the record with it and copies it into
 * the data as `workflowId`. `transform` then flattens the answer, so that the tabs, the approval
 * buttons and `naviApplyHistory` find their fields in one object. The list shows the state of the
 * approval if there is one, while the detail screen shows the record's own `statusValue`.
 */
import type { Data } from '@/api/call'
import { codeRow } from '@/api/codes'
import {
  navigationApplyPurGetOneById,
  navigationApplyPurGetPageBy,
  navigationApplyStatusOptions,
} from '@/api/navigational'
import { shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import { withoutReapplying } from '@/shared/approval/approvalMethods'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { dateOnly } from '@/shared/cells/values'
import { chips, dateRange, departments, menu, search } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { screenButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, lineGroups, remark } from '@/shared/records/sections'
import { naviApplyHistory } from './histories'

/** The state of the approval, or the application's own state if there is no approval. */
const status = approvalState('statusValue', localized)

/**
 * Card lines are pairs of a label key and a field name, with a function in place of the name where
 * the value must be derived. `beside` puts two such pairs on one line.
 */
export const navigationalApplyList = recordList({
  title: 'route.navigationalApply',
  fetchPage: navigationApplyPurGetPageBy,
  query: { deptNo: '' },
  filters: [
    search('navigational.apply.placeHolder'),
    workQueue('navigationQueryType'),
    menu('vesselId', shipOptions),
    departments('wb.plan.deptName'),
    chips('statusValue', 'navigational.apply.status', navigationApplyStatusOptions),
    dateRange('applStartDate', 'applEndDate', 'navigational.apply.applyDate'),
  ],
  card: {
    title: 'title',
    colon: '：',
    lines: [
      ['navigational.apply.shipName', 'vesselName'],
      ['navigational.apply.applyNumbers', 'applNo'],
      beside(['navigational.apply.applyPeople', 'applUserName'], ['navigational.apply.applyDate', dateOnly('createDate')]),
      ['navigational.apply.applyContent', 'applContent'],
    ],
    status: ['navigational.apply.status', status],
  },
  // The rows call the id `applId`, while the detail screen's fetch reads `id`. For an `applId` of
  // 'A7' the query is `{ id: 'A7' }`, and the record's `workflowId` becomes 'A7' too.
  opens: ({ applId }) => ({ name: 'navigationalApplyDetail', query: { id: applId } }),
})

/** The name of the type, or its code if the company has none for it. */
const applicationType = ({ applTypeId }: Data) =>
  codeRow('APPL_TYPE', applTypeId)?.parameterValue || applTypeId || undefined

/** The approval history is found by the application's id, so that id is also the workflow id. */
const fetchApplication: typeof navigationApplyPurGetOneById = async (query) => {
  // Separates the data from the rest of the answer so that the rest passes through unchanged. A
  // failed call rejects here and reaches the caller; an answer without data still yields an
  // object, holding only `workflowId`.
  const { data, ...response } = await navigationApplyPurGetOneById(query)
  return { ...response, data: { ...data, workflowId: (query as Data).id } }
}

/** A ship's application for charts and publications. */
export const navigationalApplyDetail = recordDetail({
  title: 'navigational.apply.applyDetail',
  fetchRecord: fetchApplication,
  // The fields of `applyInfo` move to the top level, where the tabs look them up by name. The
  // three others follow the spread and therefore win over fields of the same name, even if they
  // are undefined: an inner `taskId` of 'T1' is lost when the outer one is missing.
  transform: ({ applyInfo, applyDetailInfos, taskId, workflowId }) => ({
    ...applyInfo,
    applyDetailInfos,
    taskId,
    workflowId,
  }),
  histories: naviApplyHistory,
  approvalButtons: screenButtons(withoutReapplying),
  tabs: [
    basicsTab(
      [
        ['cg.cgsparedetail.sparepartno', 'applNo'],
        ['navigational.apply.ship', 'vesselName'],
        ['navigational.apply.dept', 'deptNo'],
        ['navigational.apply.applyPeople', 'applUserName'],
        ['navigational.apply.applyDate', 'applOperateDate'],
        ['navigational.apply.applyType', applicationType],
        ['navigational.apply.requireDate', 'demandDate'],
        ['navigational.apply.requirePlace', 'demandPlace'],
        ['navigational.apply.title', 'title'],
      ],
      {
        title: 'common.basicInfo',
        status: localized('statusValue'),
        after: [remark('remark', 'navigational.apply.remarks'), filesCell('appendixId', 'oil.common.file')],
      },
    ),
    {
      title: 'navigational.apply.applyDetailed',
      sections: [
        lineGroups({
          groups: 'applyDetailInfos',
          heading: { title: ['cg.materialPurchase.maTypeName', 'typeName'] },
          lines: 'details',
          card: {
            title: 'mcName',
            colon: ': ',
            lines: [
              beside(['navigational.apply.imgNum', 'mcNumber'], ['navigational.apply.shipEdition', 'publishVersion']),
              beside(
                ['navigational.apply.unit', 'measurementUnit'],
                ['navigational.apply.latestVersion', 'newVersion'],
              ),
              beside(
                ['bj.deviceManual.vesselQuantity', 'storeQuantity'],
                ['navigational.apply.applyEdition', 'applVersion'],
              ),
              beside(
                ['navigational.apply.applyNum', 'applQuantity'],
                ['navigational.apply.verificationNum', 'verifyQuantity'],
              ),
              ['navigational.apply.buyReason', 'reason'],
              ['navigational.apply.explain', 'mapDescription'],
              ['navigational.apply.remarks', 'remark'],
            ],
          },
        }),
      ],
    },
  ],
})
