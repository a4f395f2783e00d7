/*
 * Describes a list tab as data: the request that loads its pages, the parameters taken from the
 * certificate, and the card built from each record.
 */
import { certificateGetHistoryPage } from '@/api/certificate'
import { beside } from '@/shared/cells/lines'
import { raw, localizedOrEmpty } from '@/shared/cells/values'
import type { TabList } from '@/shared/lists/rowsInTab'
import { expiryCell } from './expiry'

/** The versions of a certificate before its renewals. */
export const earlierVersions: TabList = {
  fetchPage: certificateGetHistoryPage,
  // No version is sent, so the list isn't tied to the version on screen.
  query: ({ crtId }) => ({ compId: undefined, crtId }),
  card: {
    title: ['zs.common.crtName', localizedOrEmpty('crtName')],
    lines: [
      ['zs.common.crtCoding', raw('crtNo')],
      beside(['zs.common.issuingAgency', raw('issueDept')], ['zs.common.storagePlace', raw('savePlace')]),
      beside(['zs.common.issuingDate', raw('startDate')], expiryCell),
      ['zs.common.replacementCost', raw('replacementCost')],
    ],
  },
}
