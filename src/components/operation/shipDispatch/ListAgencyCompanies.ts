/*
 * Lists the port agencies under contract and shows one agency with its bank account. The port
 * leads on both screens: it is the title of the card, the first cell of the detail and the choice
 * in the list's menu. The bank account is shown in the detail only.
 */
import {
  loadingDischargePortOptions,
  operationAgencyCompaniesInfoFindInfoById,
  operationAgencyCompaniesInfoGetPageByCondition,
} from '@/api/operation/dispatch'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells } from '@/shared/records/sections'

/**
 * The values in query are fixed for this list, whereas search text and port come from the user.
 * The card has no status, and the detail turns its own off to match.
 */
export const ListAgencyCompanies = recordList({
  title: 'operation.ListAgencyCompanies',
  fetchPage: operationAgencyCompaniesInfoGetPageByCondition,
  query: { loadingOutPort: '', queryType: '1', status: '', formDateStart: '', formDateEnd: '' },
  filters: [search('operation.remark55'), menu('port', loadingDischargePortOptions)],
  card: {
    title: ['operation.port', 'port'],
    lines: [
      ['operation.companyName', 'companyName'],
      beside(['operation.linkman', 'contact'], ['operation.contactNumber', 'contactPhone']),
      ['operation.phone', 'mobilePhone'],
      ['operation.site', 'address'],
      ['operation.AgencyStandard', 'agencyFeeStandard'],
      ['operation.contractLife', 'validityContract'],
    ],
  },
  opens: 'ListAgencyCompaniesDetail',
  // The list is reset on every visit, even if the user comes back from one of its companies.
  followUps: [],
})

/**
 * Who made the entry is shown here and not on the card. The number of the account is in
 * accountPayment; the agent orders keep theirs in paymentAccount, so these cells can't be shared
 * as they stand.
 */
export const ListAgencyCompaniesDetail = recordDetail({
  title: 'operation.ListAgencyCompaniesDetail',
  fetchRecord: operationAgencyCompaniesInfoFindInfoById,
  tabs: [
    basicsTab(
      [
        ['operation.port', 'port'],
        ['operation.companyName', 'companyName'],
        ...createdBy(),
        ['operation.linkman', 'contact'],
        ['operation.contactNumber', 'contactPhone'],
        ['operation.phone', 'mobilePhone'],
        ['operation.contractLife', 'validityContract'],
        ['operation.site', 'address'],
        ['operation.AgencyStandard', 'agencyFeeStandard'],
      ],
      { status: false },
    ),
    {
      title: 'operation.bankAccountInformation',
      sections: [
        cells([
          ['crewManage.bankNo.accountTitle', 'accountName'],
          ['operation.openingBank', 'accountBank'],
          ['operation.paymentAccountNumber', 'accountPayment'],
        ]),
      ],
    },
  ],
})
