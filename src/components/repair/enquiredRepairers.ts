import type { Line } from '@/shared/cells/lines'
import { childCards, when } from '@/shared/records/sections'

/** Who has been asked for a quotation, and how to reach them. */
export const enquiredRepairers = (...more: Line[]) =>
  when(({ repairShipyardEnquiryInfos }) => repairShipyardEnquiryInfos?.length, [
    childCards('repairShipyardEnquiryInfos', {
      title: ['rp.repairUnit', 'shipyardName'],
      lines: [
        [
          ['cg.supplierLinkMan', 'linkmanName'],
          ['cw.payee.contactNumber', 'linkmanPhone'],
        ],
        ['cost.paymentRequest.place', 'linkmanAddress'],
        ...more,
      ],
    }),
  ])
