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
  placeholder: 'settlementManagement.ownerShipOrVoyage',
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
        ['settlementManagement.contractSigned', 'contractSignDate'],
        ['word.loadingDate', 'loadingDate'],
        ['word.dischargeDate', 'unloadingDate'],
        ['word.loadingPort', 'loadingPort'],
        ['word.dischargePort', 'dischargePort'],
        ['settlementManagement.NameOfGoods', 'goodsName'],
        ['settlementManagement.quantityShipped', 'primaryQuantity'],
        ['word.quantityReceived', 'storageQuantity'],
        ['settlementManagement.lossOrGain', 'lossGain'],
        ['settlementManagement.allowedLoss', 'reasonableLoss'],
        ['settlementManagement.excessLoss', 'excessLossQuantity'],
        ['settlementManagement.excessLossPrice', 'overConsumptionUnitPrice'],
        ['settlementManagement.excessLossCharge', 'excessiveConsumption'],
        ['settlementManagement.freightRate', 'freightRate'],
        ['settlementManagement.totalFreight', 'totalFreight'],
        ['settlementManagement.chargeableTonnage', 'settlementTonnage'],
        ['word.demurrage', 'demurrage'],
        ['settlementManagement.AmountReceivable', 'amountReceivable'],
      ],
      { status: 'statusFlagName' },
    ),
    {
      title: 'settlementManagement.invoice',
      sections: [
        heading('settlementManagement.payingParty'),
        cells([
          ['settlementManagement.payer', 'shipperName'],
          ['word.bank', 'bankDeposit'],
          ['settlementManagement.payersAccount', 'paymentAccountNumber'],
        ]),
        textBlock('invoiceRemarks', 'settlementManagement.invoiceRemarks'),
        heading('settlementManagement.receivingParty'),
        cells([
          ['settlementManagement.receiversAccountName', 'payeeAccount'],
          ['settlementManagement.receiversBank', 'receivingBank'],
          ['settlementManagement.receiversAccount', 'collectionAccount'],
        ]),
        heading('settlementManagement.billingConfirmation'),
        cells([
          ['settlementManagement.billedBy', 'billingParty'],
          ['word.date', 'invoiceConfirmationDate'],
          ['settlementManagement.confirmedBy', 'confirmingParty'],
          ['word.date', 'confirmingPartyDate'],
        ]),
      ],
    },
  ],
})
