/*
 * Lists service providers and shows a chosen one with its basics, contacts and bank accounts. The
 * list turns its filter choices into query fields, where undefined stands for no restriction. A
 * card passes `servicerId` on as `id` in the route, and the detail turns it back into `servicerId`
 * for its request. The fetched record then gets the service type options added, which the basics
 * tab needs to show names for the ids.
 */
import type { Data } from '@/api/call'
import { allOption, type PickerOption } from '@/api/optionList'
import {
  servicerMerchantInfoGetPageByCondition,
  servicerMerchantInfoGetServicerMerchantInfoById,
  serviceTypeOptions,
} from '@/api/serviceProvider'
import { localizedField, t } from '@/lang'
import { serviceProvider } from '@/shared/approval/approvalMethods'
import { beside } from '@/shared/cells/lines'
import { raw, yesNo } from '@/shared/cells/values'
import { chips, menu, search, type Filter } from '@/shared/lists/filters'
import { reportQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { screenButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, cells, childCards, heading, textBlock } from '@/shared/records/sections'
import { idsIn } from '@/utils/idsIn'
import { isCode } from '@/utils/isCode'
import { history } from './history'

/**
 * These are functions so that `t` runs when the options are needed, not when the module loads.
 */
const useState = (): PickerOption[] => [
  allOption('zs.common.allstatus'),
  { text: t('common.enable'), value: '1' },
  { text: t('serviceProvider.disable'), value: '0' },
]
/**
 * Here the choice for all records has the value 'all', which must not reach the query. `onConfirm`
 * of the filter below takes it out.
 */
const blacklisted = (): PickerOption[] => [
  { text: t('common.all'), value: 'all' },
  { text: t('common.yes'), value: '1' },
  { text: t('common.no'), value: '0' },
]

// For all records, the query must not contain the field.
const use = menu('enabled', useState, {
  initial: () => undefined,
  // '0' is a non-empty string and so truthy, which lets the choice of disabled providers through.
  // An empty value becomes undefined. The number 0 would be lost here, so the options must keep
  // string values.
  writes: (value) => ({ enabled: value || undefined }),
})
/**
 * `onConfirm` comes after the spread, so it wins over one that `chips` might return.
 */
const blacklist: Filter = {
  ...chips('blackFlag', 'serviceProvider.isBlack', blacklisted, { initial: {}, resetTo: { blackFlag: undefined } }),
  // `{ blackFlag: 'all' }` becomes `{ blackFlag: undefined }`, while '1' and '0' pass through in
  // the same object. The other chosen fields are kept in both cases.
  onConfirm: (chosen) => (chosen.blackFlag === 'all' ? { ...chosen, blackFlag: undefined } : chosen),
}

/**
 * Makes a reader for one field of the first contact; further contacts show up on the detail page
 * alone. A missing list, an empty list and an empty field all give undefined.
 */
const firstContact = (field: string) => (provider: Data) => provider.contactsList?.[0]?.[field] || undefined

/** The state of the approval, or the provider's own status if there is no approval. */
const status = (provider: Data) =>
  localizedField(provider, 'approveStatus') || localizedField(provider, 'statusName', 'statusEnName') || undefined

/**
 * The title is the bare field name, so the card shows the provider's name without a label. The
 * status goes through the function above, since it can come from the approval or from the
 * provider.
 */
export const serviceProviderList = recordList({
  title: 'funs.funFWS',
  fetchPage: servicerMerchantInfoGetPageByCondition,
  query: { compId: undefined, pageFlag: '1', order: '', orderColunm: '' },
  filters: [
    search('serviceProvider.placeHolder', { initial: {} }),
    reportQueue(),
    use,
    chips('serviceType', 'serviceProvider.serviceType', serviceTypeOptions, { initial: {} }),
    blacklist,
  ],
  card: {
    title: 'servicerName',
    lines: [
      ['serviceProvider.serviceType', 'serviceTypeNames'],
      beside(['cg.supplierLinkMan', firstContact('linkMan')], ['cg.vendor.mobileNumber', firstContact('mobileNumber')]),
      beside(['cg.vendor.areaId', 'area_full_name'], ['serviceProvider.isUse', yesNo(({ enabled }) => isCode(enabled, '1'))]),
    ],
    status: ['zs.common.status', status],
    colon: '：',
  },
  // A function is needed because the id is in `servicerId`. A provider with `servicerId` 'S1'
  // opens the route with `id` 'S1', and `params` of the detail sends it as `servicerId` 'S1'
  // again.
  opens: ({ servicerId }) => ({ name: 'serviceProviderDetail', query: { id: servicerId } }),
})

/** The names of a provider's service types, in the order of their ids in the record. */
const serviceTypes = ({ serviceTypeIds, types }: Data) =>
  idsIn(serviceTypeIds)
    .flatMap((key) => (types as PickerOption[]).filter(({ value }) => isCode(value, key)))
    .map(({ text }) => text)
    .join(',') || undefined

/**
 * Yes or no for the blacklist depends on whether `blackFlag` is truthy, unlike `enabled` on the
 * card, which is compared with the code '1'.
 */
export const serviceProviderDetail = recordDetail({
  title: 'serviceProvider.servicerDetail',
  fetchRecord: servicerMerchantInfoGetServicerMerchantInfoById,
  params: ({ id }) => ({ servicerId: id }),
  // `serviceTypes` filters `types` without a check, so it would throw for a record with ids if
  // this were left out. For the ids 2 and 1, in that order, it gives the name of type 2 first, and
  // an id without an option adds nothing.
  transform: (provider) => ({ ...provider, types: serviceTypeOptions() }),
  histories: history,
  approvalButtons: screenButtons(serviceProvider),
  tabs: [
    {
      title: 'insp.common.tabBase',
      sections: [
        cells([
          ['serviceProvider.servicerName', 'servicerName'],
          ['zs.common.englishName', 'servicerEnName'],
          ['crew.basic.nationality', 'nationalityValue'],
          ['serviceProvider.socialCreditCode', 'uscc'],
          ['serviceProvider.provincialCompanyregion', 'provValue'],
          ['serviceProvider.cityCompanyregion', 'cityValue'],
          ['cg.vendor.address', 'address'],
          ['serviceProvider.fax', 'faxNumber'],
          ['crew.basic.postalCode', 'postalCode'],
          ['serviceProvider.publicMailbox', 'commonEmailAddress'],
          ['common.remark', 'remark'],
          ['serviceProvider.businessCategory', 'servicerType'],
          ['serviceProvider.isBlack', yesNo(({ blackFlag }) => blackFlag)],
          ['zs.common.reasonsForJoiningTheBlacklist', 'blackReason'],
        ]),
        heading('serviceProvider.serviceInfo'),
        cells([['serviceProvider.serviceType', serviceTypes]]),
        textBlock('serviceTypeRemark'),
        heading('serviceProvider.qualificationInformation'),
        filesCell('certificateAppendixIds', 'serviceProvider.businessLicense'),
        filesCell('qualificationAppendixIds', 'serviceProvider.qualificationCertificate'),
      ],
    },
    {
      title: 'serviceProvider.contactInformation',
      sections: [
        childCards('contactsList', {
          title: raw('linkMan'),
          lines: [
            ['cg.vendor.mobileNumber', 'mobileNumber'],
            ['cg.vendor.emailAddress', 'emailAddress'],
            ['serviceProvider.contactNumber', 'telNumber'],
            beside(['serviceProvider.qqWeChart', 'tencentNumber'], ['cg.vendor.linkManDuty', 'linkManDuty']),
          ],
        }),
      ],
    },
    {
      title: 'serviceProvider.bankAccountInformation',
      sections: [
        childCards('bankList', {
          title: raw('payeeName'),
          lines: [
            ['serviceProvider.SWIFT', 'payeeSwft'],
            ['serviceProvider.receiverAddress', 'payeeAddress'],
            beside(
              ['serviceProvider.nationality', 'nationalityValue'],
              ['serviceProvider.bankName', 'receiveBankName'],
            ),
            ['serviceProvider.bankNo', 'receiveBankAccount'],
            ['cw.cost.bankAddress', 'receiveBankAddress'],
          ],
        }),
      ],
    },
  ],
})
