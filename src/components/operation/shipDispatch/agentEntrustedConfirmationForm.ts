import {
  loadingDischargePortOptions,
  operationAgentEntrustedInfoFindInfoById,
  operationAgentEntrustedInfoGetPageByCondition,
} from '@/api/operation/dispatch'
import { maker } from '@/shared/cells/whoAndWhen'
import { menu, search, ships } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, cells, noticeLine, textBlock } from '@/shared/records/sections'

/** The entrustment of a port agent for one call of a ship. */
export const agentEntrustedConfirmationForm = recordList({
  title: 'operation.agentEntrustedConfirmationForm',
  page: operationAgentEntrustedInfoGetPageByCondition,
  query: { queryType: '1', status: '', formDateStart: '', formDateEnd: '' },
  filters: [search('operation.shipVoyageOrAgency'), ships(), menu('loadingOutPort', loadingDischargePortOptions)],
  card: {
    title: ['operation.loadingUnloadingPort', 'loadingOutPort'],
    lines: [
      ['word.ship', 'vesselName'],
      [
        ['word.voyage', 'voyage'],
        ['operation.descriptionGoods', 'goodsName'],
      ],
      ['operation.PartyName', 'partyAName'],
      ['operation.nameAgency', 'agentCompanyName'],
      maker(),
    ],
    status: 'statusFlagName',
  },
  opens: 'agentEntrustedConfirmationFormDetail',
})

export const agentEntrustedConfirmationFormDetail = recordDetail({
  title: 'operation.agentEntrustedConfirmationFormDetail',
  record: operationAgentEntrustedInfoFindInfoById,
  tabs: [
    basics(
      [
        ['operation.loadingUnloadingPort', 'loadingOutPort'],
        ['word.ship', 'vesselName'],
        ...maker(),
        ['word.voyage', 'voyage'],
        ['operation.PortDischarge', 'dischargePort'],
        ['operation.descriptionGoods', 'goodsName'],
        ['operation.PartyName', 'partyAName'],
      ],
      { status: false, after: [] },
    ),
    {
      title: 'operation.agentEntrustedConfirmationForm',
      sections: [
        cells([
          ['operation.nameAgency', 'agentCompanyName'],
          ['operation.proxySource', 'proxySource'],
          ['operation.EstimatesPortDues', 'portPrepaid'],
          ['operation.RemarksPortChargesPrepaid', 'portPrepaidRemarks'],
          ['operation.PortDuesPayableAfterPayment', 'portPayment'],
          ['operation.RemarksShallMadeAfterPortCharges', 'portPaymentRemarks'],
        ]),
        noticeLine('operation.remitPortCharges'),
        cells([
          ['word.accountName', 'accountName'],
          ['operation.paymentAccountNumber', 'paymentAccount'],
          ['word.bank', 'accountBank'],
        ]),
        textBlock('remarks', 'word.remarks'),
      ],
    },
  ],
})
