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
import { numeric, localizedStrict } from '@/shared/cells/values'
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
  fetchPage: Call
  /** What is asked beside the seafarer's id; without it, not even the company. */
  query?: (address: LocationQuery) => Query
  card?: Card
  ownCard?: (props: { record: Data }) => unknown
}

const ownRecords = (title: MessageKey, { key, fetchPage, query = withoutCompany, card, ownCard }: OwnRecords): RecordTab => ({
  title,
  shown: () => !key || isHaveRule(key),
  sections: [
    rowsInTab({
      fetchPage,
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
    ['crewManage.attachment.fileSize', 'appendixSize'],
  ],
}

export const seafarerTabs: RecordTab[] = [
  ownRecords('crewManage.library.certificate', {
    key: 'CertificateManagement-Review',
    fetchPage: crewSeafarerCertificateInfoGetPageBySefarerId,
    card: {
      title: 'certificateName',
      lines: [
        ['crewManage.cert.crtCoding', 'certificateNo'],
        [
          ['crewManage.cert.issuingDate', 'issueDate'],
          ['crewManage.cert.maturityDate', 'expireDate'],
        ],
        [['crewManage.cert.issuingPlace', 'issueAddress'], fileLink('crewManage.common.file', 'fileAddress', 'fileNum')],
        ValidityOfOwn,
        ['crewManage.common.remarks', 'remark'],
      ],
    },
  }),
  ownRecords('crewManage.library.service', {
    key: 'ServiceHistory-Review',
    fetchPage: crewSeafarerServiceQualificationInfoGetPageBySeafarerService,
    card: {
      title: ['userInfo.company', 'compName'],
      lines: [
        ['crewManage.service.shipName', 'vesselName'],
        [
          ['crewManage.service.shipType', 'vesselType'],
          ['crewManage.service.totalTons', numeric('grossTon')],
        ],
        [
          ['crewManage.service.bunting', 'vesselFlag'],
          ['crewManage.service.navigatingZone', 'navigatingArea'],
        ],
        [
          ['crewManage.service.post', 'dutyName'],
          ['crewManage.service.onShipTime', 'onBoardTime'],
        ],
        ['crewManage.service.disembarkationTime', 'downBoardDate'],
      ],
    },
  }),
  ownRecords('crewManage.library.familyInfo', {
    key: 'FamilyInfo-Review',
    fetchPage: crewSeafarerFamilyInfoGetPageBySeafarerFamily,
    card: {
      title: ['crewManage.common.name', 'memberName'],
      lines: [
        [
          ['crewManage.familyInformation.relationship', 'relations'],
          ['crewManage.familyInformation.birthday', 'birthday'],
        ],
        [
          ['crewManage.familyInformation.job', 'occupation'],
          ['crewManage.familyInformation.tel', 'callPhone'],
        ],
        ['crewManage.familyInformation.address', 'contactAddress'],
        ['crewManage.familyInformation.nature', 'parentageValue'],
        ['crew.basic.idNumber', 'memberIdNo'],
      ],
    },
  }),
  ownRecords('crewManage.assessInfo.interviewInfo', {
    key: 'InterviewManagement-Review',
    fetchPage: crewInterviewInfoGetPageByCondition,
    card: {
      title: ['crewManage.interviewInfo.jobObjective', 'dutyName'],
      lines: [
        [['crewManage.interviewInfo.ship', 'intendedShipName'], InterviewResult],
        [
          ['crewManage.interviewInfo.interviewUser', 'interviewPersons'],
          ['crewManage.interviewInfo.date', 'interviewDates'],
        ],
      ],
    },
  }),
  ownRecords('crew.crewLibrary.laborContract', {
    key: 'Dispatch-Review',
    fetchPage: crewLabourContractInfoGetPageByCondition,
    // The list of seafarers hands the name over.
    query: ({ seafarerName }) => ({ seafarerName }),
    card: {
      title: ['crewManage.assignmentContract.number', 'contractNo'],
      lines: [
        [
          ['crewManage.assignmentContract.date', 'signDate'],
          ['crewManage.assignmentContract.status', ({ contractStatusKey }) => contractStates[contractStatusKey]],
        ],
        ['common.startDate', 'beginDate'],
        ['common.endDate', 'endDate'],
        fileLink('crewManage.assignmentContract.files', 'fileAddress', 'addressCount'),
      ],
    },
  }),
  ownRecords('crewManage.shiftInfo.shiftInfo', {
    fetchPage: crewChangeShiftsInfoGetPageByCondition,
    query: withCompany,
    card: {
      title: ['crewManage.shiftInfo.ship', 'vesselName'],
      lines: [
        [
          ['crewManage.shiftInfo.post', 'dutyName'],
          ['crewManage.shiftInfo.transferor', 'seafarerNameDown'],
        ],
        [
          ['crewManage.shiftInfo.relay', 'seafarerNameOn'],
          ['crewManage.shiftInfo.date', 'handoverDate'],
        ],
        [
          ['crewManage.shiftInfo.supervisor', 'supervisor'],
          ['crewManage.shiftInfo.status', localizedStrict('status')],
        ],
        fileLink('crewManage.shiftInfo.files', 'addressUrl', 'addressCount'),
      ],
    },
  }),
  ownRecords('crewManage.library.evaluation', {
    fetchPage: crewEvaluateInfoGetPageByCondition,
    query: withCompany,
    card: {
      title: ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
      lines: [
        [
          ['crewManage.evaluation.ship', 'onShipName'],
          ['crewManage.interviewInfo.status', localizedStrict('status')],
        ],
        [
          ['crewManage.evaluation.shipPosition', 'dutyName'],
          ['crewManage.evaluation.appraisalDate', 'evaluateDate'],
        ],
        ['crewManage.evaluation.level', 'evaluatePerson'],
        fileLink('crewManage.common.file', 'appendixUrl', 'appendixNum'),
      ],
    },
  }),
  ownRecords('crewManage.library.bankAccount', {
    key: 'BankAccount-Review',
    fetchPage: crewSeafarerBankAccountInfoGetPageBySeafarerBank,
    card: {
      title: ['crewManage.bankNo.accountTitle', 'bankAccountName'],
      lines: [
        ['crewManage.bankNo.bankAccount', 'bankNo'],
        [
          ['crewManage.bankNo.depositBank', 'openBank'],
          ['crewManage.bankNo.openingProvinces', 'openBankProvValue'],
        ],
        [
          ['crewManage.bankNo.relationship', 'relations'],
          ['crewManage.bankNo.phone', 'mobilePhone'],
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
    fetchPage: crewSeafarerBlacklistInfoGetPageBlacklistsBySeafarerBlacklist,
    card: {
      title: ['crewManage.blackList.shipName', 'vesselName'],
      lines: [
        [
          ['crewManage.blackList.date', 'joinDate'],
          [
            'crewManage.common.status',
            ({ statusKey }) => t(statusKey === 'BLACK' ? 'crewManage.blackList.black' : 'crewManage.blackList.white'),
          ],
        ],
        ['crewManage.blackList.reason', 'reason'],
      ],
    },
  }),
  ownRecords('crewManage.library.fileInfo', {
    key: 'Attachment-Review',
    fetchPage: crewSeafarerAppendixInfoGetPageByAppendixInfo,
    // The list sets the rows apart.
    ownCard: ({ record }) => h(DocumentItem, { record, fields: attachment, style: 'width: 100%; margin: 0' }),
  }),
]
