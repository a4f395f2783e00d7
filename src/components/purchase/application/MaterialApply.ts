import { purMaApplInfoSelectDetail, purMaApplInfoSelectPage } from '@/api/purchase'
import { materials } from '../chains'
import { files, material } from '../goods'
import { application, applicationList, applicationType } from './application'

export const MaterialApplyList = applicationList(materials, {
  title: 'cg.maApply.spApplySum',
  page: purMaApplInfoSelectPage,
  type: 'purMaApplInfo',
})

export const MaterialCgApplyDetail = application(materials, {
  title: 'cg.maApply.spApplySumDetail',
  record: purMaApplInfoSelectDetail,
  terms: [
    ['word.materialType', 'materielTypeName'],
    ['word.applicationType', applicationType],
    ['word.title', 'title'],
    ['word.requiredBy', 'demandDate'],
    ['word.requiredAt', 'demandPlace'],
  ],
  line: {
    title: ['word.material', 'materialName'],
    lines: [
      ...material,
      [
        ['word.unit', 'measurementUnit'],
        ['word.brand', 'brandName'],
      ],
      [
        ['word.quantityRequested', ({ applQuantity }) => applQuantity || 0],
        ['word.quantityApproved', ({ verifyQuantity }) => verifyQuantity || 0],
      ],
      files,
      ['word.remarks', 'remark'],
    ],
  },
})
