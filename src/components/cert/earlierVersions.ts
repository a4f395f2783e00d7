import { certificateGetHistoryPage } from '@/api/certificate'
import { raw, localizedOrEmpty } from '@/shared/cells/values'
import type { TabList } from '@/shared/lists/rowsInTab'
import { expiryCell } from './expiry'

/** The versions of a certificate before its renewals. */
export const earlierVersions: TabList = {
  fetchPage: certificateGetHistoryPage,
  query: ({ crtId }) => ({ compId: undefined, crtId }),
  card: {
    title: ['zs.common.crtName', localizedOrEmpty('crtName')],
    lines: [
      ['zs.common.crtCoding', raw('crtNo')],
      [
        ['zs.common.issuingAgency', raw('issueDept')],
        ['zs.common.storagePlace', raw('savePlace')],
      ],
      [['zs.common.issuingDate', raw('startDate')], expiryCell],
      ['zs.common.replacementCost', raw('replacementCost')],
    ],
  },
}
