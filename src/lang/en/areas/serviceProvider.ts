/*
 * Supplies the English labels for service providers: company data, qualifications, contacts, bank
 * details and status. Groups outside serviceProvider carry the terms kept under other top-level
 * names, such as the vendor's address under cg.
 */
import type zh from '../../zh/areas/serviceProvider'
import type { EnglishOf } from '../../keys'

/**
 * isUse, disable and isBlack are worded as three separate states, so 'Disabled' must not come to
 * stand for 'Blacklisted'. The wording also keeps contactNumber, 'Telephone', apart from
 * cg.vendor.mobileNumber, 'Mobile'. Both nationality keys read 'Country'.
 */
export default {
  serviceProvider: {
    placeHolder: 'Service provider',
    disable: 'Disabled',
    serviceType: 'Type of service',
    isBlack: 'Blacklisted',
    isUse: 'Enabled',
    servicerDetail: 'Service provider',
    servicerName: 'Name',
    nationality: 'Country',
    socialCreditCode: 'Registration No.',
    provincialCompanyregion: 'Province',
    cityCompanyregion: 'City',
    fax: 'Fax',
    publicMailbox: 'Company e-mail',
    qualificationInformation: 'Qualifications',
    businessLicense: 'Business licence',
    qualificationCertificate: 'Certificates',
    serviceInfo: 'Services',
    contactInformation: 'Contacts',
    contactNumber: 'Telephone',
    qqWeChart: 'QQ / WeChat',
    bankAccountInformation: 'Bank accounts',
    SWIFT: 'SWIFT',
    receiverAddress: "Payee's address",
    bankName: 'Bank',
    bankNo: 'Account number',
    businessCategory: 'Line of business',
  },
  zs: {
    common: {
      reasonsForJoiningTheBlacklist: 'Reason for blacklisting',
    },
  },
  cg: {
    vendor: {
      address: 'Address',
      areaId: 'Region',
      mobileNumber: 'Mobile',
      emailAddress: 'E-mail',
      linkManDuty: 'Position',
    },
  },
  crew: {
    basic: {
      nationality: 'Country',
      postalCode: 'Postcode',
    },
  },
  cw: {
    cost: {
      bankAddress: 'Bank address',
    },
  },
} satisfies EnglishOf<typeof zh>
