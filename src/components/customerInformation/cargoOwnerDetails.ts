/*
 * Shows cargo owners as a searchable list and a detail screen with tabs for particulars, contacts
 * and billing. The contacts come from `contactDetail` on both screens, through two helpers that
 * present the same people differently.
 */
import { cargoOwnerGetDetail, cargoOwnerGetPage } from '@/api/customers'
import { createdBy } from '@/shared/cells/createdBy'
import { raw } from '@/shared/cells/values'
import { search } from '@/shared/lists/filters'
import { childCards } from '@/shared/records/sections'
import { contactsOnCard, contactsTab } from './contacts'
import { customerCard, customerList } from './customerList'
import { customerRecord, particulars } from './customerRecord'

/**
 * The position is passed as an extra line because `contactsOnCard` shows just the name and number
 * by itself, while `contactsTab` already includes it. The short name heads the card, and the full
 * name is a line below.
 */
export const cargoOwnerDetails = customerList({
  title: 'route.cargoOwnerDetails',
  fetchPage: cargoOwnerGetPage,
  filters: [search('zs.common.customerInformationSearch01')],
  card: customerCard(
    ['customerInformation.ownerOfCargo', 'shipperReferred'],
    [
      ['customerInformation.ownerOfCargoName', 'shipperName'],
      ['customerInformation.address', 'address'],
    ],
    contactsOnCard('contactDetail', ['customerInformation.post', raw('position')]),
  ),
  opens: 'cargoOwnerDetailInfo',
})

/**
 * `contactDetail` and `invoiceDetail` are lists inside the fetched record, and their cells name
 * fields of an entry, not of the owner.
 */
export const cargoOwnerDetailInfo = customerRecord({
  title: 'route.cargoOwnerDetailsInfo',
  fetchRecord: cargoOwnerGetDetail,
  tabs: [
    particulars([
      ['customerInformation.ownerOfCargoName', 'shipperName'],
      ['customerInformation.ownerOfCargo', 'shipperReferred'],
      ...createdBy(),
      ['customerInformation.address', 'address'],
    ]),
    contactsTab('contactDetail'),
    {
      title: 'customerInformation.BillingInformation',
      sections: [
        childCards('invoiceDetail', {
          title: ['customerInformation.BankOfDeposit', 'bankName'],
          lines: [['customerInformation.accountNumber', 'bankAccount']],
        }),
      ],
    },
  ],
})
