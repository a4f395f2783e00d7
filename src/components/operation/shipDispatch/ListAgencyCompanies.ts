import {
  loadingDischargePortOptions,
  operationAgencyCompaniesInfoFindInfoById,
  operationAgencyCompaniesInfoGetPageByCondition,
} from '@/api/operation/dispatch'
import { maker } from '@/shared/cells/whoAndWhen'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics, cells } from '@/shared/records/sections'

export const ListAgencyCompanies = recordList({
  title: 'operation.ListAgencyCompanies',
  page: operationAgencyCompaniesInfoGetPageByCondition,
  query: { loadingOutPort: '', queryType: '1', status: '', formDateStart: '', formDateEnd: '' },
  filters: [search('operation.companyOrContact'), menu('port', loadingDischargePortOptions)],
  card: {
    title: ['operation.port', 'port'],
    lines: [
      ['operation.companyName', 'companyName'],
      [
        ['word.contact', 'contact'],
        ['word.telephone', 'contactPhone'],
      ],
      ['operation.phone', 'mobilePhone'],
      ['word.address', 'address'],
      ['operation.AgencyStandard', 'agencyFeeStandard'],
      ['operation.contractLife', 'validityContract'],
    ],
  },
  opens: 'ListAgencyCompaniesDetail',
  // Starts afresh on every visit, the way back from a company included.
  followUps: [],
})

export const ListAgencyCompaniesDetail = recordDetail({
  title: 'operation.ListAgencyCompaniesDetail',
  record: operationAgencyCompaniesInfoFindInfoById,
  tabs: [
    basics(
      [
        ['operation.port', 'port'],
        ['operation.companyName', 'companyName'],
        ...maker(),
        ['word.contact', 'contact'],
        ['word.telephone', 'contactPhone'],
        ['operation.phone', 'mobilePhone'],
        ['operation.contractLife', 'validityContract'],
        ['word.address', 'address'],
        ['operation.AgencyStandard', 'agencyFeeStandard'],
      ],
      { status: false },
    ),
    {
      title: 'operation.bankAccountInformation',
      sections: [
        cells([
          ['word.accountName', 'accountName'],
          ['word.bank', 'accountBank'],
          ['operation.paymentAccountNumber', 'accountPayment'],
        ]),
      ],
    },
  ],
})
