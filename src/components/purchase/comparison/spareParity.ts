import { purchaseStatusOptions, purSpParityInfoSelectDetail, purSpParityInfoSelectPage } from '@/api/purchase'
import { optionsOf } from '@/shared/lists/filters'
import { spareBills } from '../billScreens'
import { spareBillHistory } from '../histories'
import { statusChips } from '../purchaseList'
import { comparison, comparisonList } from './comparison'

export const spareParityList = comparisonList({
  title: 'cg.spareParity.spareParityList',
  page: purSpParityInfoSelectPage,
  statuses: statusChips(optionsOf('queryType', (queue) => purchaseStatusOptions(queue, 'parity'))),
  query: { appType: 'app' },
  labels: {
    number: 'cg.spareParity.parityNo',
    opening: 'cg.spareParity.openComparison',
    maker: 'cg.spareParity.makeUserName',
    date: 'cg.spareParity.makeDate',
  },
  opens: ({ enquiryId }) => ({ name: 'spareParityDetail', query: { enquiryId } }),
})

export const spareParityDetail = comparison({
  title: 'cg.spareParity.spareParityDetail',
  record: purSpParityInfoSelectDetail,
  asks: ({ enquiryId, id }) => ({ enquiryId: enquiryId ?? id }),
  histories: spareBillHistory('parity'),
  bills: spareBills,
  number: 'enquiryNo',
  labels: {
    tab: 'cg.spareParity.ParityInfo',
    currency: 'cg.spareParity.organizeCurrency',
    quotations: 'cg.spareParity.quotationInformation',
  },
})
