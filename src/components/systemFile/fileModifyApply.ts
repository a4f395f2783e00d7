/*
 * Lists the requests to change a document and shows one of them in detail. The list comes from
 * documentRecordList, while the detail screen is put together here. It replaces ids in the record
 * by readable text: the department and the folder are looked up in lists loaded for the user's
 * company, and the kind of change in a small table.
 */
import { cachedCall } from '@/api/cachedCall'
import { listOf, type Data } from '@/api/call'
import { shipOptions, staffDeptListByCompId } from '@/api/shared'
import {
  ismFileModificationApplyInfoGetApplyInfoById,
  ismFileModificationApplyInfoGetPageByCondition,
  modificationApplyStatusOptions,
  txFileTypeInfoFindTreeList,
} from '@/api/systemFile'
import { beside } from '@/shared/cells/lines'
import { enumText } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark, textBlock } from '@/shared/records/sections'
import { userInfo } from '@/utils/session'
import { documentRecordList } from './documentRecord'
import { inUse } from './ismFilters'
import { pathTo } from './typeTree'

/**
 * The ship menu fills `vesselId`, so documentRecordList adds no empty one to the query.
 */
export const fileModifyApply = documentRecordList({
  title: 'systemModular.apply.apply',
  placeholder: 'systemModular.apply.placeHolder',
  fetchPage: ismFileModificationApplyInfoGetPageByCondition,
  queue: workQueue('statusFlagArr'),
  ships: menu('vesselId', shipOptions),
  statuses: modificationApplyStatusOptions,
  // The field is sent only after the user has chosen a value.
  more: [{ ...inUse('systemModular.systemFunction.isRun'), initial: {}, resetTo: { fileTemplateType: undefined } }],
  card: {
    title: 'fileName',
    lines: [
      beside(
        ['systemModular.apply.versionModification', 'version'],
        ['systemModular.apply.applyModificationDept', 'deptName'],
      ),
      ['systemModular.apply.applyModificationReason', 'reason'],
      beside(['navigational.apply.applyPeople', 'applyUser'], ['navigational.apply.applyDate', 'applyDate']),
    ],
  },
  opens: 'fileModifyApplyDetail',
})

/**
 * Read without `await`, since a cell needs its value at once. The loaded list therefore can't be
 * relied on when the screen first appears.
 */
const departments = cachedCall(staffDeptListByCompId)
const folders = cachedCall(txFileTypeInfoFindTreeList)

/** The department's current name. Until the departments have loaded, the name in the request. */
function department({ deptId, deptName }: Data) {
  // The company is read at each call, not when the module loads, so the lookup goes by the user of
  // that moment.
  const depts = listOf(departments({ compId: userInfo().compId }))
  // Ids are compared as text, so that 12 finds "12". A department without a name falls back to the
  // one in the request, and an empty name there becomes undefined.
  return depts.find((dept) => String(dept.deptId) === String(deptId))?.deptName || deptName || undefined
}

/**
 * Joins the steps of the path with slashes, so A and B give "A/B". An empty path would give an
 * empty text, which becomes undefined like a missing department.
 */
const folder = ({ fileFolderId }: Data) =>
  pathTo(fileFolderId, listOf(folders({ compId: userInfo().compId }))).join('/') || undefined

/**
 * The keys are the values of `fileTypeId`. `as const` keeps the exact message keys as types, where
 * plain strings would be too wide for a MessageKey.
 */
const kinds = { '1': 'systemModular.apply.newDocument', '2': 'systemModular.apply.amendment' } as const

/**
 * Doesn't take over readOnlyWithHistory, so the approval buttons are not switched off here as they
 * are for the notices.
 */
export const fileModifyApplyDetail = recordDetail({
  title: 'systemModular.apply.applyDetail',
  fetchRecord: ismFileModificationApplyInfoGetApplyInfoById,
  tabs: [
    basicsTab(
      [
        ['systemModular.apply.modification', enumText('fileTypeId', kinds)],
        ['systemModular.apply.noOrName', folder],
        ['systemModular.apply.fileName', 'fileName'],
        ['systemModular.apply.versionModification', 'version'],
        ['systemModular.apply.applyModificationDept', department],
        ['navigational.apply.applyPeople', 'applyUser'],
        ['navigational.apply.applyDate', 'applyDate'],
      ],
      { status: 'status', after: [remark('remark'), filesCell()] },
    ),
    {
      title: 'systemModular.apply.descriptionInformation',
      // One of the two texts is enough for the tab: a reason with empty content gives true. The
      // tab is left out when both are empty.
      shown: ({ reason, content }) => !!(reason || content),
      sections: [
        textBlock('reason', 'systemModular.apply.applyModificationReason'),
        textBlock('content', 'systemModular.apply.modifiedChapterOrContent'),
      ],
    },
  ],
})
