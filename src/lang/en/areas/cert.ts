/*
 * English texts for ship certificates: screen titles, messages about deleting, and the labels for
 * a certificate, its inspections and its renewals. The object has the shape derived from the
 * Chinese file, so a key is added or renamed in both.
 */
import type zh from '../../zh/areas/cert'
import type { EnglishOf } from '../../keys'

/**
 * The keys follow the Chinese file even in their odd spellings, such as `delate`; correcting one
 * here alone breaks the type check. Several texts say more than their key: `change` and `check`
 * are labels for what is due, not for actions. The window before and after a date is labelled
 * twice, in `common` and for the next inspection in `crtCheck`, so a new wording belongs in both
 * places.
 */
export default {
  route: {
    certificateEndCheck: 'Inspection Completed',
    certificateAddCheck: 'New Inspection',
    certificateChange: 'Renewal Certificate',
    certificateAdd: 'Add Certificate',
    certificateDetail: 'Certificate Detail',
  },
  showMessage: {
    delate: 'This operation permanently deletes the data,Do you want to continue?',
    successfullyDelete: 'Successfully Delete!',
    deleteFailed: 'Delete failed!',
  },
  zs: {
    common: {
      certificateName: 'Certificate name',
      crtName: 'Certificate',
      chineseName: 'Chinese name',
      issuingAgency: 'Issuing authority',
      issuingDate: 'Date of issue',
      neverExpires: 'Never expires',
      windowPeriodBefore: 'Window before',
      windowPeriodAfter: 'Window after',
      surveyDate: 'Inspection date',
      testItems: 'Inspection item',
      InspectionAgency: 'Inspection body',
      change: 'Renewal due',
      check: 'Inspection due',
      replacementCost: 'Cost of renewal',
      manufacturer: 'Manufacturer',
      commonlyUsed: 'Commonly used',
      principal: 'Person in charge',
    },
    crtDetail: {
      tabBase: 'Certificate',
      inspectionInformation: 'Inspections',
      exchangeHistory: 'Renewals',
      inspector: 'Inspector',
    },
    crtCheck: {
      informationOfThisInspection: 'This inspection',
      thisInspectionItem: 'Inspection item',
      inspectionCompletionDate: 'Completed on',
      inspectionFee: 'Inspection fee',
      nextInspectionInformation: 'Next inspection',
      nextInspectionItem: 'Next inspection item',
      nextInspectionInstitution: 'Next inspection body',
      dateOfNextInspection: 'Next inspection date',
      nextWindowPeriodBefore: 'Window before',
      nextWindowPeriodAfter: 'Window after',
    },
  },
} satisfies EnglishOf<typeof zh>
