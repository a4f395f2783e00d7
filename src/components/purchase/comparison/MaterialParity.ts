import { purchaseStatusOptions, purMaParityInfoSelectDetail, purMaParityInfoSelectPage } from '@/api/purchase'
import { t } from '@/lang'
import { optionsOf } from '@/shared/lists/filters'
import { toast } from '@/utils/dialogs'
import { materialBills } from '../billScreens'
import { materialBillHistory } from '../histories'
import { statusChips } from '../purchaseList'
import { comparison, comparisonList, materialLabels } from './comparison'

export const MaterialParityList = comparisonList({
  title: 'cg.materialParity.materialParityList',
  page: purMaParityInfoSelectPage,
  statuses: statusChips(optionsOf('queryType', (queue) => purchaseStatusOptions(queue, 'parity'))),
  query: { appType: 'app' },
  labels: materialLabels,
  opens({ enquiryId, openFlag }) {
    if (openFlag === 'OK') return { name: 'MaterialParityDetail', query: { enquiryId } }
    toast(t('cg.tip'))
  },
})

export const MaterialParityDetail = comparison({
  title: 'cg.materialParity.materialParityDetail',
  record: purMaParityInfoSelectDetail,
  histories: materialBillHistory('parity'),
  bills: materialBills,
  number: 'applNo',
  labels: {
    tab: 'cg.materialParity.ParityInfo',
    currency: 'cg.materialParity.organizeCurrency',
    quotations: 'cg.materialParity.quotationInformation',
  },
  amountLeftOut: '0.00',
})
