/*
 * Lists the inspection companies and shows one company with the services it offers. The list can
 * be narrowed by a search only, and its cards open the detail screen, which loads the company
 * again and spreads it over two tabs.
 */
import {
  operationInspectionCompanyInfoFindInfoById,
  operationInspectionCompanyInfoGetPageByCondition,
} from '@/api/operation/cargo'
import { t } from '@/lang'
import { createdBy } from '@/shared/cells/createdBy'
import { valueOf } from '@/shared/cells/values'
import { search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards } from '@/shared/records/sections'

/**
 * The query names the parameters that other cargo lists get from their ship, queue, status and
 * date filters, since search is the only filter here. The card has no status.
 */
export const inspectionCompanies = recordList({
  title: 'operation.inspectionCompanies',
  fetchPage: operationInspectionCompanyInfoGetPageByCondition,
  query: { vesselId: '', queryType: '1', status: '', formDateStart: '', formDateEnd: '' },
  filters: [search('operation.remark58')],
  card: {
    title: 'companyName',
    lines: [
      ['operation.ServicesAvailable', 'serviceProject'],
      ['operation.TaxInformation', 'taxInformation'],
      ['operation.BillingInfo', 'billingInfo'],
    ],
  },
  opens: 'inspectionCompaniesDetail',
})

export const inspectionCompaniesDetail = recordDetail({
  title: 'operation.inspectionCompaniesDetail',
  fetchRecord: operationInspectionCompanyInfoFindInfoById,
  tabs: [
    basicsTab([
      ['cost.monthlyBudget.compName', 'companyName'],
      ...createdBy(),
      ['operation.TaxInformation', 'taxInformation'],
      ['operation.BillingInfo', 'billingInfo'],
    ]),
    {
      title: 'operation.ServicesAvailable',
      sections: [
        childCards('details', {
          // The title is a function, so the text is looked up when a card needs it and not once
          // when the module loads. Each line reads serviceProject from the child record, not from
          // the company.
          title: () => t('operation.ServicesAvailable'),
          lines: [({ record }) => valueOf(record, 'serviceProject')],
        }),
      ],
    },
  ],
})
