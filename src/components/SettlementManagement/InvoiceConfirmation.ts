/*
 * Builds the list of invoice confirmations and the page for one of them. Rows come from
 * `invoiceConfirmationGetPage`, the opened record from `invoiceConfirmationGetDetail`, and the
 * statuses from a call of their own instead of the one that the other settlement lists share. The
 * first tab of the page starts with the cells that bills have in common and continues with the
 * quantities, losses and prices up to the amount receivable. The second tab groups the invoice
 * data under three headings. All amounts are shown as the record has them; none is derived here.
 */
import type { Data } from '@/api/call'
import {
  invoiceConfirmationGetDetail,
  invoiceConfirmationGetPage,
  invoiceConfirmationGetStatusList,
} from '@/api/settlement'
import { joinWords, t } from '@/lang'
import { accent, beside } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'
import { officeBasicsTab, officeFiles, officeRecord } from '@/shared/records/officeRecord'
import { cells, heading, remark, textBlock } from '@/shared/records/sections'
import { settlementList } from './settlementList'
import { bill } from './voyageCells'

/**
 * Joins the label and the name into one text for the card's title. `t` is called inside the
 * function, so the label is looked up when the title is made and not when the module loads, and
 * `joinWords` decides how the two words are put together.
 */
const cargoOwner = (invoice: Data) => joinWords(t('settlementManagement.CargoOwner'), valueOf(invoice, 'shipperName'))

/**
 * This list replaces the default placeholder of the search field with its own. The card is about
 * one voyage, so it shows the ship, the voyage number and both dates, and `accent` as the third
 * element of the last line sets the amount receivable apart from the other lines. The field
 * `amountReceivable` is also the last cell in the first tab of the detail page, under another
 * label.
 */
export const InvoiceConfirmation = settlementList({
  title: 'route.invoiceConfirmation',
  placeholder: 'zs.common.settlementManagementSearch02',
  fetchPage: invoiceConfirmationGetPage,
  fetchStatuses: invoiceConfirmationGetStatusList,
  card: {
    title: cargoOwner,
    lines: [
      beside(['settlementManagement.NameOfVessel', 'vesselName'], ['settlementManagement.voyageNumber', 'voyageNo']),
      beside(
        ['settlementManagement.BusinessType', 'businessName'],
        ['settlementManagement.LoadingTime', 'loadingDate'],
      ),
      ['settlementManagement.UnloadingTime', 'unloadingDate'],
      ['settlementManagement.AmountReceivable', 'amountReceivable', accent],
    ],
    status: 'statusFlagName',
  },
  opens: 'InvoiceConfirmationInfo',
})

/** What a cargo owner is billed for a voyage. */
export const InvoiceConfirmationInfo = officeRecord({
  title: 'route.invoiceConfirmationInfo',
  fetchRecord: invoiceConfirmationGetDetail,
  tabs: [
    officeBasicsTab(
      'statusFlagName',
      [
        ...bill,
        ['settlementManagement.table14', 'contractSignDate'],
        ['settlementManagement.table15', 'loadingDate'],
        ['settlementManagement.table16', 'unloadingDate'],
        ['settlementManagement.table17', 'loadingPort'],
        ['settlementManagement.table18', 'dischargePort'],
        ['settlementManagement.NameOfGoods', 'goodsName'],
        ['settlementManagement.table19', 'primaryQuantity'],
        ['settlementManagement.table20', 'storageQuantity'],
        ['settlementManagement.table21', 'lossGain'],
        ['settlementManagement.table22', 'reasonableLoss'],
        ['settlementManagement.table23', 'excessLossQuantity'],
        ['settlementManagement.table24', 'overConsumptionUnitPrice'],
        ['settlementManagement.table25', 'excessiveConsumption'],
        ['settlementManagement.table26', 'freightRate'],
        ['settlementManagement.table27', 'totalFreight'],
        ['settlementManagement.table28', 'settlementTonnage'],
        ['settlementManagement.table13', 'demurrage'],
        ['settlementManagement.table29', 'amountReceivable'],
      ],
      [remark('remarks', 'cost.monthlyBudget.remarks'), officeFiles],
    ),
    {
      title: 'settlementManagement.table43',
      sections: [
        heading('settlementManagement.table30'),
        cells([
          ['settlementManagement.table31', 'shipperName'],
          ['settlementManagement.table32', 'bankDeposit'],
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
          ['settlementManagement.table41', 'invoiceConfirmationDate'],
          ['settlementManagement.table42', 'confirmingParty'],
          ['settlementManagement.table41', 'confirmingPartyDate'],
        ]),
      ],
    },
  ],
})
