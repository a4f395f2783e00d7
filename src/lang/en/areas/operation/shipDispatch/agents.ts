import type zh from '../../../../zh/areas/operation/shipDispatch/agents'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    agentEntrustedConfirmationFormDetail: 'Agency appointment',
    ListAgencyCompaniesDetail: 'Agency company',
    remitPortCharges: 'Please remit the port charges to this account',
    shipVoyageOrAgency: 'Ship, voyage or agency',
    companyOrContact: 'Company or contact',
    loadingUnloadingPort: 'Loading / discharge port',
    PartyName: 'Principal',
    nameAgency: 'Agency',
    proxySource: 'Appointed by',
    EstimatesPortDues: 'Port charges in advance',
    RemarksPortChargesPrepaid: 'Remarks on the advance',
    PortDuesPayableAfterPayment: 'Port charges payable later',
    RemarksShallMadeAfterPortCharges: 'Remarks on the later payment',
    paymentAccountNumber: 'Account number',
    bankAccountInformation: 'Bank account',
    port: 'Port',
    companyName: 'Company',
    phone: 'Mobile',
    AgencyStandard: 'Agency fee',
    contractLife: 'Contract period',
  },
} satisfies EnglishOf<typeof zh>
