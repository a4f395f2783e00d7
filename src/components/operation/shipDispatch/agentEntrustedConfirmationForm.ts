/*
 * Lists the orders to port agents and shows one order with its port charges and the account to pay
 * into. A card is titled by the port and names the ship, the voyage, the client and the agent; a
 * tap opens the detail named in opens. The detail keeps the port call in its first tab and
 * everything about the agent and the money in its second, where a notice stands between the
 * charges and the account.
 */
import {
  loadingDischargePortOptions,
  operationAgentEntrustedInfoFindInfoById,
  operationAgentEntrustedInfoGetPageByCondition,
} from '@/api/operation/dispatch'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { menu, search, shipFilter } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells, noticeLine, textBlock } from '@/shared/records/sections'

/** The order to a port agent for one port call of a ship. */
export const agentEntrustedConfirmationForm = recordList({
  title: 'operation.agentEntrustedConfirmationForm',
  fetchPage: operationAgentEntrustedInfoGetPageByCondition,
  query: { queryType: '1', status: '', formDateStart: '', formDateEnd: '' },
  filters: [search('operation.remark54'), shipFilter(), menu('loadingOutPort', loadingDischargePortOptions)],
  card: {
    title: ['operation.loadingUnloadingPort', 'loadingOutPort'],
    lines: [
      ['navigation.application.shipName', 'vesselName'],
      beside(['wb.inspection.voyageNumber', 'voyage'], ['operation.descriptionGoods', 'goodsName']),
      ['operation.PartyName', 'partyAName'],
      ['operation.nameAgency', 'agentCompanyName'],
      beside(...createdBy()),
    ],
    status: 'statusFlagName',
  },
  opens: 'agentEntrustedConfirmationFormDetail',
})

/**
 * The first tab shows neither a status, although the card has one, nor anything after its cells.
 * The agent's name has the label key operation.NameAgency here and operation.nameAgency on the
 * card; keys are case-sensitive, so these are two texts to keep in step. Prepaid charges and
 * charges paid afterwards each have a remark of their own, apart from the general remarks at the
 * end.
 */
export const agentEntrustedConfirmationFormDetail = recordDetail({
  title: 'operation.agentEntrustedConfirmationFormDetail',
  fetchRecord: operationAgentEntrustedInfoFindInfoById,
  tabs: [
    basicsTab(
      [
        ['operation.loadingUnloadingPort', 'loadingOutPort'],
        ['navigation.shipSupply.shipName', 'vesselName'],
        ...createdBy(),
        ['wb.inspection.voyageNumber', 'voyage'],
        ['business.common.unloadPort', 'dischargePort'],
        ['operation.descriptionGoods', 'goodsName'],
        ['operation.PartyName', 'partyAName'],
      ],
      { status: false, after: [] },
    ),
    {
      title: 'operation.agentEntrustedConfirmationForm',
      sections: [
        cells([
          ['operation.NameAgency', 'agentCompanyName'],
          ['operation.proxySource', 'proxySource'],
          ['operation.EstimatesPortDues', 'portPrepaid'],
          ['operation.RemarksPortChargesPrepaid', 'portPrepaidRemarks'],
          ['operation.PortDuesPayableAfterPayment', 'portPayment'],
          ['operation.RemarksShallMadeAfterPortCharges', 'portPaymentRemarks'],
        ]),
        noticeLine('operation.remark53'),
        cells([
          ['crewManage.bankNo.accountTitle', 'accountName'],
          ['operation.paymentAccountNumber', 'paymentAccount'],
          ['operation.openingBank', 'accountBank'],
        ]),
        textBlock('remarks', 'cg.sparePurchase.remark'),
      ],
    },
  ],
})
