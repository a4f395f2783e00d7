/*
 * Labels agency appointments and agency companies in English, including contacts, bank account and
 * port charges paid in advance or later.
 */
import type zh from '../../../../zh/areas/operation/shipDispatch/agents'
import type { EnglishOf } from '../../../../keys'

/**
 * Keys are case-sensitive, so nameAgency and NameAgency are two entries that happen to share a
 * text. Of the numbered remarks, remark53 is a payment instruction, while remark54 and remark55
 * tell what to search by.
 */
export default {
  operation: {
    agentEntrustedConfirmationFormDetail: 'Agency appointment',
    ListAgencyCompaniesDetail: 'Agency company',
    remark53: 'Please remit the port charges to this account',
    remark54: 'Ship, voyage or agency',
    remark55: 'Company or contact',
    loadingUnloadingPort: 'Loading / discharge port',
    PartyName: 'Principal',
    nameAgency: 'Agency',
    NameAgency: 'Agency',
    proxySource: 'Appointed by',
    EstimatesPortDues: 'Port charges in advance',
    RemarksPortChargesPrepaid: 'Remarks on the advance',
    PortDuesPayableAfterPayment: 'Port charges payable later',
    RemarksShallMadeAfterPortCharges: 'Remarks on the later payment',
    paymentAccountNumber: 'Account number',
    openingBank: 'Bank',
    bankAccountInformation: 'Bank account',
    port: 'Port',
    companyName: 'Company',
    linkman: 'Contact',
    contactNumber: 'Telephone',
    phone: 'Mobile',
    site: 'Address',
    AgencyStandard: 'Agency fee',
    contractLife: 'Contract period',
  },
} satisfies EnglishOf<typeof zh>
