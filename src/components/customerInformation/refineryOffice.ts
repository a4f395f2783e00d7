/*
 * Lists refinery offices and shows one of them. customerList adds the empty query fields to the
 * list, and customerRecord drops the kept detail screen when the user leaves it. The contacts come
 * from officeDetails both on the card and in the second tab.
 */
import { refineryOfficeGetDetail, refineryOfficeGetPage } from '@/api/customers'
import { createdBy } from '@/shared/cells/createdBy'
import { search } from '@/shared/lists/filters'
import { contactsOnCard, contactsTab } from './contacts'
import { customerCard, customerList } from './customerList'
import { customerRecord, particulars } from './customerRecord'

export const refineryOffice = customerList({
  title: 'route.refineryOffice',
  fetchPage: refineryOfficeGetPage,
  filters: [search('zs.common.customerInformationSearch04')],
  card: customerCard(
    ['customerInformation.OfficeName', 'officeName'],
    [
      ['customerInformation.Refinery', 'refinery'],
      ['customerInformation.OfficeAddress', 'officeAddress'],
    ],
    contactsOnCard('officeDetails'),
  ),
  opens: 'refineryOfficeInfo',
})

/**
 * particulars gets no second argument, so the remarks and the files from appendixId follow these
 * cells.
 */
export const refineryOfficeInfo = customerRecord({
  title: 'route.refineryOfficeInfo',
  fetchRecord: refineryOfficeGetDetail,
  tabs: [
    particulars([
      ['customerInformation.OfficeName', 'officeName'],
      ['customerInformation.Refinery', 'refinery'],
      ...createdBy(),
      ['customerInformation.OfficeAddress', 'officeAddress'],
    ]),
    contactsTab('officeDetails'),
  ],
})
