import { beside, type Line } from '@/shared/cells/lines'
import { childCards, when } from '@/shared/records/sections'

/** The repairers that were asked for a quotation, with their contact details. */
export const enquiredRepairers = (...more: Line[]) =>
  when(({ repairShipyardEnquiryInfos }) => repairShipyardEnquiryInfos?.length, [
    childCards('repairShipyardEnquiryInfos', {
      title: ['rp.repairUnit', 'shipyardName'],
      lines: [
        beside(['cg.supplierLinkMan', 'linkmanName'], ['cw.payee.contactNumber', 'linkmanPhone']),
        ['cost.paymentRequest.place', 'linkmanAddress'],
        ...more,
      ],
    }),
  ])
