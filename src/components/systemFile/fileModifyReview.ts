/*
 * Lists the reviews of document changes and shows one with the files it covers. The list comes
 * from documentRecordList. The detail screen is built here and not with noticeDetail, because its
 * files have other fields and it keeps the approval buttons that notices switch off.
 */
import {
  ismFileModificationAppraisalInfoGetAppraisalInfoById,
  ismFileModificationAppraisalInfoGetPageByCondition,
  modificationAppraisalStatusOptions,
} from '@/api/systemFile'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { enumText } from '@/shared/cells/values'
import { workQueue } from '@/shared/lists/queues'
import { approvedTotal } from '@/shared/records/approvedTotal'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark } from '@/shared/records/sections'
import { documentRecordList, madeBy } from './documentRecord'

/**
 * Leaves out the ship filter, so the query names an empty `vesselId`.
 */
export const fileModifyReview = documentRecordList({
  title: 'systemModular.review.review',
  placeholder: 'systemModular.review.placeHolder',
  fetchPage: ismFileModificationAppraisalInfoGetPageByCondition,
  queue: workQueue('statusFlagArr'),
  statuses: modificationAppraisalStatusOptions,
  card: {
    title: ['systemModular.review.place', 'place'],
    lines: [['systemModular.review.fileType', 'fileTypeName'], beside(...madeBy)],
  },
  opens: 'fileModifyReviewDetail',
})

/**
 * Only the detail screen needs this table: there "20" becomes the label for a manual, while the
 * card shows `fileTypeName` as it comes with the row.
 */
const kinds = { '10': 'systemModular.review.otherFile', '20': 'systemModular.review.manualDocument' } as const

/**
 * The files are read from `detailList`, not from `details` as in a notice, and no transform is
 * applied to the record.
 */
export const fileModifyReviewDetail = recordDetail({
  title: 'systemModular.review.reviewDetail',
  fetchRecord: ismFileModificationAppraisalInfoGetAppraisalInfoById,
  tabs: [
    basicsTab(
      [['systemModular.review.place', 'place'], ...madeBy, ['systemModular.review.fileType', enumText('fileTypeId', kinds)]],
      { status: 'status', after: [remark('remark'), filesCell()] },
    ),
    {
      title: 'systemModular.review.fileContent',
      sections: [
        childCards('detailList', {
          title: 'fileName',
          lines: [
            ['systemModular.review.modifiedType', 'type'],
            fileLink('systemModular.review.modifiedFile', 'appendixIds'),
            ['systemModular.review.preparedModified', 'modifier'],
          ],
        }),
      ],
      foot: approvedTotal,
    },
  ],
})
