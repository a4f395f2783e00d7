import { h } from 'vue'
import type { LocationQuery } from 'vue-router'
import type { Call, Data } from '@/api/call'
import {
  crewChangeShiftsInfoGetPageByCondition,
  crewEvaluateInfoGetPageByCondition,
  crewInterviewInfoGetPageByCondition,
  crewLabourContractInfoGetPageByCondition,
  crewSeafarerAppendixInfoGetPageByAppendixInfo,
  crewSeafarerBankAccountInfoGetPageBySeafarerBank,
  crewSeafarerBlacklistInfoGetPageBlacklistsBySeafarerBlacklist,
  crewSeafarerCertificateInfoGetPageBySefarerId,
  crewSeafarerFamilyInfoGetPageBySeafarerFamily,
  crewSeafarerServiceQualificationInfoGetPageBySeafarerService,
} from '@/api/crew'
import { t, type MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { figure, onlyTwin } from '@/shared/cells/values'
import type { Query } from '@/shared/lists/filters'
import { rowsInTab } from '@/shared/lists/rowsInTab'
import DocumentItem from '@/shared/records/DocumentItem.vue'
import type { DocumentFields, RecordTab } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { isHaveRule } from '@/utils/permissions'
import { ValidityOfOwn } from './validity'

const withoutCompany = () => ({ compId: undefined })

/** The user's company goes along by itself. */
const withCompany = () => ({})

/** A tab with all records of one kind that belong to the seafarer, for those who hold its key. */
interface OwnRecords {
  key?: string
  page: Call
  /** What is asked beside the seafarer's id; without it, not even the company. */
  query?: (address: LocationQuery) => Query
  card?: Card
  ownCard?: (props: { record: Data }) => unknown
}

const ownRecords = (title: MessageKey, { key, page, query = withoutCompany, card, ownCard }: OwnRecords): RecordTab => ({
  title,
  shown: () => !key || isHaveRule(key),
  sections: [
    rowsInTab({
      page,
      query: (_, address) => ({ seafarerId: address.seafarerId, ...query(address) }),
      card,
      ownCard,
    }),
  ],
})

const results: Record<string, [text: MessageKey, color: string]> = {
  0: ['common.notPass', '#fc6666'],
  1: ['common.pass', '#22ac37'],
}

/** A result that is neither passed nor failed has no place on the card. */
function InterviewResult({ record: { interviewResult } }: { record: Data }) {
  const label = `${t('common.status')}：`
  if ([undefined, null, ''].includes(interviewResult)) return [label, emptyTxt]
  const [text, color] = results[interviewResult] ?? []
  return text && [label, h('span', { style: { color } }, t(text))]
}

/** One text in both languages. */
const contractStates: Record<string, string> = {
  PERFORM: '履行中',
  ACCIDENTALEND: '意外终止',
  NORMALEND: '正常完成',
}

const attachment: DocumentFields = {
  name: 'appendixName',
  file: 'appendixAddress',
  lines: [
    ['crewManage.attachment.uploadDay', 'uploadDate'],
    ['word.fileSize', 'appendixSize'],
  ],
}

export const seafarerTabs: RecordTab[] = [
  ownRecords('crewManage.library.certificate', {
    key: 'CertificateManagement-Review',
    page: crewSeafarerCertificateInfoGetPageBySefarerId,
    card: {
      title: 'certificateName',
      lines: [
        ['word.certificateNo', 'certificateNo'],
        [
          ['crewManage.cert.issuingDate', 'issueDate'],
          ['word.expiryDate', 'expireDate'],
        ],
        [['crewManage.cert.issuingPlace', 'issueAddress'], fileLink('word.files', 'fileAddress', 'fileNum')],
        ValidityOfOwn,
        ['word.remarks', 'remark'],
      ],
    },
  }),
  ownRecords('crewManage.library.service', {
    key: 'ServiceHistory-Review',
    page: crewSeafarerServiceQualificationInfoGetPageBySeafarerService,
    card: {
      title: ['word.company', 'compName'],
      lines: [
        ['word.ship', 'vesselName'],
        [
          ['word.shipType', 'vesselType'],
          ['crewManage.service.totalTons', figure('grossTon')],
        ],
        [
          ['crewManage.service.bunting', 'vesselFlag'],
          ['crewManage.service.navigatingZone', 'navigatingArea'],
        ],
        [
          ['word.position', 'dutyName'],
          ['crewManage.allocateContract.onDate', 'onBoardTime'],
        ],
        ['crewManage.allocateContract.downDate', 'downBoardDate'],
      ],
    },
  }),
  ownRecords('crewManage.library.familyInfo', {
    key: 'FamilyInfo-Review',
    page: crewSeafarerFamilyInfoGetPageBySeafarerFamily,
    card: {
      title: ['common.name', 'memberName'],
      lines: [
        [
          ['crewManage.familyInformation.relationship', 'relations'],
          ['crewManage.library.birthday', 'birthday'],
        ],
        [
          ['crewManage.familyInformation.job', 'occupation'],
          ['word.telephone', 'callPhone'],
        ],
        ['crewManage.familyInformation.address', 'contactAddress'],
        ['crewManage.familyInformation.nature', 'parentageValue'],
        ['crew.basic.idNumber', 'memberIdNo'],
      ],
    },
  }),
  ownRecords('crewManage.assessInfo.interviewInfo', {
    key: 'InterviewManagement-Review',
    page: crewInterviewInfoGetPageByCondition,
    card: {
      title: ['crewManage.assessInfo.applyPosition', 'dutyName'],
      lines: [
        [['crew.crewLibrary.sendShip', 'intendedShipName'], InterviewResult],
        [
          ['crew.crewLibrary.interviewMan', 'interviewPersons'],
          ['crew.crewLibrary.interviewDate', 'interviewDates'],
        ],
      ],
    },
  }),
  ownRecords('crew.crewLibrary.laborContract', {
    key: 'Dispatch-Review',
    page: crewLabourContractInfoGetPageByCondition,
    // The list of seafarers hands the name over.
    query: ({ seafarerName }) => ({ seafarerName }),
    card: {
      title: ['crewManage.allocateContract.contractNumber', 'contractNo'],
      lines: [
        [
          ['crewManage.allocateContract.signingDate', 'signDate'],
          ['crewManage.allocateContract.status', ({ contractStatusKey }) => contractStates[contractStatusKey]],
        ],
        ['common.startDate', 'beginDate'],
        ['common.endDate', 'endDate'],
        fileLink('crewManage.assignmentContract.files', 'fileAddress', 'addressCount'),
      ],
    },
  }),
  ownRecords('crewManage.shiftInfo.shiftInfo', {
    page: crewChangeShiftsInfoGetPageByCondition,
    query: withCompany,
    card: {
      title: ['word.ship', 'vesselName'],
      lines: [
        [
          ['crewManage.changeShifts.transferPost', 'dutyName'],
          ['crewManage.changeShifts.downCrew', 'seafarerNameDown'],
        ],
        [
          ['crewManage.changeShifts.onCrew', 'seafarerNameOn'],
          ['crewManage.changeShifts.changeDate', 'handoverDate'],
        ],
        [
          ['crewManage.shiftInfo.supervisor', 'supervisor'],
          ['common.status', onlyTwin('status')],
        ],
        fileLink('word.files', 'addressUrl', 'addressCount'),
      ],
    },
  }),
  ownRecords('crewManage.library.evaluation', {
    page: crewEvaluateInfoGetPageByCondition,
    query: withCompany,
    card: {
      title: ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
      lines: [
        [
          ['word.ship', 'onShipName'],
          ['crewManage.interviewInfo.status', onlyTwin('status')],
        ],
        [
          ['word.position', 'dutyName'],
          ['crewManage.evaluation.appraisalDate', 'evaluateDate'],
        ],
        ['crewManage.evaluation.examinationUser', 'evaluatePerson'],
        fileLink('word.files', 'appendixUrl', 'appendixNum'),
      ],
    },
  }),
  ownRecords('crewManage.library.bankAccount', {
    key: 'BankAccount-Review',
    page: crewSeafarerBankAccountInfoGetPageBySeafarerBank,
    card: {
      title: ['word.accountName', 'bankAccountName'],
      lines: [
        ['crewManage.bankNo.bankAccount', 'bankNo'],
        [
          ['word.bank', 'openBank'],
          ['crewManage.bankNo.openingProvinces', 'openBankProvValue'],
        ],
        [
          ['crewManage.familyInformation.relationship', 'relations'],
          ['word.mobileNumber', 'mobilePhone'],
        ],
        [
          ['crewManage.bankNo.transactionCode', 'bankTransactionNo'],
          ['crewManage.bankNo.purpose', 'purpose'],
        ],
        ['crewManage.bankNo.acceptCurrency', 'currencyValues'],
      ],
    },
  }),
  ownRecords('crewManage.library.blacklist', {
    key: 'BlackList-Review',
    page: crewSeafarerBlacklistInfoGetPageBlacklistsBySeafarerBlacklist,
    card: {
      title: ['word.ship', 'vesselName'],
      lines: [
        [
          ['crewManage.blackList.date', 'joinDate'],
          [
            'common.status',
            ({ statusKey }) => t(statusKey === 'BLACK' ? 'crewManage.blackList.black' : 'crewManage.blackList.white'),
          ],
        ],
        ['common.reason', 'reason'],
      ],
    },
  }),
  ownRecords('word.files', {
    key: 'Attachment-Review',
    page: crewSeafarerAppendixInfoGetPageByAppendixInfo,
    // The list sets the rows apart.
    ownCard: ({ record }) => h(DocumentItem, { record, fields: attachment, style: 'width: 100%; margin: 0' }),
  }),
]
