import type { Data } from '@/api/call'
import {
  invoiceConfirmationGetDetail,
  invoiceConfirmationGetPage,
  invoiceConfirmationGetStatusList,
} from '@/api/settlement'
import { language, t } from '@/lang'
import { accent } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'
import { officeRecord } from '@/shared/records/officeRecord'
import { basics, cells, heading, textBlock } from '@/shared/records/sections'
import { settlementList } from './settlementList'
import { bill } from './voyageCells'

/** Chinese needs no blank between the label and the name. */
const cargoOwner = (invoice: Data) =>
  [t('word.cargoOwner'), valueOf(invoice, 'shipperName')].join(language() === 'en' ? ' ' : '')

export const InvoiceConfirmation = settlementList({
  title: 'route.invoiceConfirmation',
  placeholder: 'zs.common.settlementManagementSearch02',
  page: invoiceConfirmationGetPage,
  states: invoiceConfirmationGetStatusList,
  card: {
    title: cargoOwner,
    lines: [
      [
        ['word.ship', 'vesselName'],
        ['word.voyage', 'voyageNo'],
      ],
      [
        ['word.businessType', 'businessName'],
        ['word.loadingDate', 'loadingDate'],
      ],
      ['word.dischargeDate', 'unloadingDate'],
      ['settlementManagement.AmountReceivable', 'amountReceivable', accent],
    ],
    status: 'statusFlagName',
  },
  opens: 'InvoiceConfirmationInfo',
})

/** What a cargo owner is billed for a voyage. */
export const InvoiceConfirmationInfo = officeRecord({
  title: 'route.invoiceConfirmationInfo',
  record: invoiceConfirmationGetDetail,
  tabs: [
    basics(
      [
        ...bill,
        ['settlementManagement.table14', 'contractSignDate'],
        ['word.loadingDate', 'loadingDate'],
        ['word.dischargeDate', 'unloadingDate'],
        ['word.loadingPort', 'loadingPort'],
        ['word.dischargePort', 'dischargePort'],
        ['settlementManagement.NameOfGoods', 'goodsName'],
        ['settlementManagement.table19', 'primaryQuantity'],
        ['word.quantityReceived', 'storageQuantity'],
        ['settlementManagement.table21', 'lossGain'],
        ['settlementManagement.table22', 'reasonableLoss'],
        ['settlementManagement.table23', 'excessLossQuantity'],
        ['settlementManagement.table24', 'overConsumptionUnitPrice'],
        ['settlementManagement.table25', 'excessiveConsumption'],
        ['settlementManagement.table46', 'freightRate'],
        ['settlementManagement.table27', 'totalFreight'],
        ['settlementManagement.table28', 'settlementTonnage'],
        ['word.demurrage', 'demurrage'],
        ['settlementManagement.AmountReceivable', 'amountReceivable'],
      ],
      { status: 'statusFlagName' },
    ),
    {
      title: 'settlementManagement.table43',
      sections: [
        heading('settlementManagement.table30'),
        cells([
          ['settlementManagement.table31', 'shipperName'],
          ['word.bank', 'bankDeposit'],
          ['settlementManagement.table33', 'paymentAccountNumber'],
        ]),
        textBlock('invoiceRemarks', 'settlementManagement.table34'),
        heading('settlementManagement.table35'),
        cells([
          ['settlementManagement.table36', 'payeeAccount'],
          ['settlementManagement.table37', 'receivingBank'],
          ['settlementManagement.table38', 'collectionAccount'],
        ]),
        heading('settlementManagement.table39'),
        cells([
          ['settlementManagement.table40', 'billingParty'],
          ['word.date', 'invoiceConfirmationDate'],
          ['settlementManagement.table42', 'confirmingParty'],
          ['word.date', 'confirmingPartyDate'],
        ]),
      ],
    },
  ],
})
