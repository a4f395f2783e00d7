import { certificateGetHistoryPage } from '@/api/certificate'
import { asSent, sentTwin } from '@/shared/cells/values'
import type { TabList } from '@/shared/lists/rowsInTab'
import { expiry } from './expiry'

/** What a certificate was before each of its renewals. */
export const earlierVersions: TabList = {
  page: certificateGetHistoryPage,
  query: ({ crtId }) => ({ compId: undefined, crtId }),
  card: {
    title: ['zs.common.crtName', sentTwin('crtName')],
    lines: [
      ['zs.common.crtCoding', asSent('crtNo')],
      [
        ['zs.common.issuingAgency', asSent('issueDept')],
        ['zs.common.storagePlace', asSent('savePlace')],
      ],
      [['zs.common.issuingDate', asSent('startDate')], expiry],
      ['zs.common.replacementCost', asSent('replacementCost')],
    ],
  },
}
