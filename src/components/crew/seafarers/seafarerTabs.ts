/*
 * Describes the tabs of a seafarer's record, each of which lists the rows of one kind, such as
 * certificates or bank accounts. recordsTab turns a short description into a tab: it ties the
 * permission to visibility, and joins the seafarer's id from the address with the tab's own query
 * fields. The rows are then drawn from a card layout or, for attachments, by a component. Small
 * lookup tables and InterviewResult turn the server's codes into texts.
 */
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
import { localized, t, type MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { numeric } from '@/shared/cells/values'
import type { Query } from '@/shared/lists/filters'
import { rowsInTab } from '@/shared/lists/rowsInTab'
import DocumentItem from '@/shared/records/DocumentItem.vue'
import type { DocumentFields, RecordTab } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'
import { isHaveRule } from '@/utils/permissions'
import { ValidityInRecord } from './validity'

/** Every list sends the user's company, unless `compId` is undefined. */
const withoutCompany = () => ({ compId: undefined })
/**
 * An absent key differs from one that is set to undefined: spreading this empty object leaves
 * compId alone, so the company is sent.
 */
const withCompany = () => ({})

/** A tab with a seafarer's records of one kind. */
interface RecordsTab {
  /** The permission that the tab needs. */
  key?: string
  /**
   * Handed on to rowsInTab as it is; the query built in recordsTab supplies its seafarer id.
   */
  fetchPage: Call
  /** The query fields besides the seafarer's id. */
  query?: (address: LocationQuery) => Query
  /**
   * The type asks for neither a card nor a cardComponent, so nothing warns about a tab that has
   * none. Each tab below gives exactly one of the two.
   */
  card?: Card
  /**
   * Draws a whole row from its record, for rows that labelled lines can't express.
   */
  cardComponent?: (props: { record: Data }) => unknown
}

/**
 * The default query applies only if a tab gives none. A tab with its own query replaces
 * withoutCompany entirely: the labour contract tab returns just seafarerName, without a compId
 * key, and so sends the company too.
 */
const recordsTab = (title: MessageKey, { key, fetchPage, query = withoutCompany, card, cardComponent }: RecordsTab) => ({
  title,
  // The permission is looked up when shown is called, not when the module loads, at which time the
  // user's rules may not be known yet. A tab without a key, such as the one for shifts, is shown
  // to everybody.
  shown: () => !key || isHaveRule(key),
  sections: [
    rowsInTab({
      fetchPage,
      // The tab's own fields are spread last, so they would win over seafarerId if they had the
      // same name. For an address with seafarerId=7 and the default query, the result is
      // seafarerId '7' and compId undefined.
      query: (_, address) => ({ seafarerId: address.seafarerId, ...query(address) }),
      card,
      cardComponent,
    }),
  ],
})

/**
 * Object keys are strings, so a result of 1 and one of '1' find the same entry.
 */
const results: Record<string, [text: MessageKey, color: string]> = {
  0: ['common.notPass', '#fc6666'],
  1: ['common.pass', '#22ac37'],
}

/** An unknown result isn't shown. */
function InterviewResult({ record: { interviewResult } }: { record: Data }) {
  // The label is made here because this function stands in for a whole line in beside, where the
  // other lines are pairs of a label and a field.
  const label = `${t('common.status')}：`
  // Compares with the three empty values instead of testing for falsy ones, because 0 is a real
  // result: it must get past this line to be shown as not passed.
  if ([undefined, null, ''].includes(interviewResult)) return [label, emptyTxt]
  // The empty array keeps the destructuring from throwing on an unknown code. A result of 2 leaves
  // text undefined, which the next line returns in place of a label and a value.
  const [text, color] = results[interviewResult] ?? []
  return text && [label, h('span', { style: { color } }, t(text))]
}

/** Chinese in both languages. */
const contractStates: Record<string, string> = {
  PERFORM: '履行中',
  ACCIDENTALEND: '意外终止',
  NORMALEND: '正常完成',
}

/**
 * Names the record's fields for DocumentItem, which the attachment tab uses in place of a card.
 */
const attachment: DocumentFields = {
  name: 'appendixName',
  file: 'appendixAddress',
  lines: [
    ['crewManage.attachment.uploadDay', 'uploadDate'],
    ['crewManage.attachment.fileSize', 'appendixSize'],
  ],
}

/**
 * In a line, a function may take the place of a field name and work out the value from the record.
 * The contract status 'PERFORM' becomes '履行中' that way, while a code missing from contractStates
 * gives undefined. On the blacklist, each status other than 'BLACK' gets the text for white.
 * ValidityInRecord and InterviewResult go further and supply their label as well.
 */
export const seafarerTabs: RecordTab[] = [
  recordsTab('crewManage.library.certificate', {
    key: 'CertificateManagement-Review',
    fetchPage: crewSeafarerCertificateInfoGetPageBySefarerId,
    card: {
      title: 'certificateName',
      lines: [
        ['crewManage.cert.crtCoding', 'certificateNo'],
        beside(['crewManage.cert.issuingDate', 'issueDate'], ['crewManage.cert.maturityDate', 'expireDate']),
        beside(['crewManage.cert.issuingPlace', 'issueAddress'], fileLink('crewManage.common.file', 'fileAddress', 'fileNum')),
        ValidityInRecord,
        ['crewManage.common.remarks', 'remark'],
      ],
    },
  }),
  recordsTab('crewManage.library.service', {
    key: 'ServiceHistory-Review',
    fetchPage: crewSeafarerServiceQualificationInfoGetPageBySeafarerService,
    card: {
      title: ['userInfo.company', 'compName'],
      lines: [
        ['crewManage.service.shipName', 'vesselName'],
        beside(['crewManage.service.shipType', 'vesselType'], ['crewManage.service.totalTons', numeric('grossTon')]),
        beside(['crewManage.service.bunting', 'vesselFlag'], ['crewManage.service.navigatingZone', 'navigatingArea']),
        beside(['crewManage.service.post', 'dutyName'], ['crewManage.service.onShipTime', 'onBoardTime']),
        ['crewManage.service.disembarkationTime', 'downBoardDate'],
      ],
    },
  }),
  recordsTab('crewManage.library.familyInfo', {
    key: 'FamilyInfo-Review',
    fetchPage: crewSeafarerFamilyInfoGetPageBySeafarerFamily,
    card: {
      title: ['crewManage.common.name', 'memberName'],
      lines: [
        beside(
          ['crewManage.familyInformation.relationship', 'relations'],
          ['crewManage.familyInformation.birthday', 'birthday'],
        ),
        beside(['crewManage.familyInformation.job', 'occupation'], ['crewManage.familyInformation.tel', 'callPhone']),
        ['crewManage.familyInformation.address', 'contactAddress'],
        ['crewManage.familyInformation.nature', 'parentageValue'],
        ['crew.basic.idNumber', 'memberIdNo'],
      ],
    },
  }),
  recordsTab('crewManage.assessInfo.interviewInfo', {
    key: 'InterviewManagement-Review',
    fetchPage: crewInterviewInfoGetPageByCondition,
    card: {
      title: ['crewManage.interviewInfo.jobObjective', 'dutyName'],
      lines: [
        beside(['crewManage.interviewInfo.ship', 'intendedShipName'], InterviewResult),
        beside(
          ['crewManage.interviewInfo.interviewUser', 'interviewPersons'],
          ['crewManage.interviewInfo.date', 'interviewDates'],
        ),
      ],
    },
  }),
  recordsTab('crew.crewLibrary.laborContract', {
    key: 'Dispatch-Review',
    fetchPage: crewLabourContractInfoGetPageByCondition,
    // The list of seafarers puts the name into the address.
    query: ({ seafarerName }) => ({ seafarerName }),
    card: {
      title: ['crewManage.assignmentContract.number', 'contractNo'],
      lines: [
        beside(
          ['crewManage.assignmentContract.date', 'signDate'],
          ['crewManage.assignmentContract.status', ({ contractStatusKey }) => contractStates[contractStatusKey]],
        ),
        ['common.startDate', 'beginDate'],
        ['common.endDate', 'endDate'],
        fileLink('crewManage.assignmentContract.files', 'fileAddress', 'addressCount'),
      ],
    },
  }),
  recordsTab('crewManage.shiftInfo.shiftInfo', {
    fetchPage: crewChangeShiftsInfoGetPageByCondition,
    query: withCompany,
    card: {
      title: ['crewManage.shiftInfo.ship', 'vesselName'],
      lines: [
        beside(['crewManage.shiftInfo.post', 'dutyName'], ['crewManage.shiftInfo.transferor', 'seafarerNameDown']),
        beside(['crewManage.shiftInfo.relay', 'seafarerNameOn'], ['crewManage.shiftInfo.date', 'handoverDate']),
        beside(
          ['crewManage.shiftInfo.supervisor', 'supervisor'],
          ['crewManage.shiftInfo.status', localized('status')],
        ),
        fileLink('crewManage.shiftInfo.files', 'addressUrl', 'addressCount'),
      ],
    },
  }),
  recordsTab('crewManage.library.evaluation', {
    fetchPage: crewEvaluateInfoGetPageByCondition,
    query: withCompany,
    card: {
      title: ['crewManage.evaluation.assessmentType', 'evaluateTypeValue'],
      lines: [
        beside(
          ['crewManage.evaluation.ship', 'onShipName'],
          ['crewManage.interviewInfo.status', localized('status')],
        ),
        beside(
          ['crewManage.evaluation.shipPosition', 'dutyName'],
          ['crewManage.evaluation.appraisalDate', 'evaluateDate'],
        ),
        ['crewManage.evaluation.level', 'evaluatePerson'],
        fileLink('crewManage.common.file', 'appendixUrl', 'appendixNum'),
      ],
    },
  }),
  recordsTab('crewManage.library.bankAccount', {
    key: 'BankAccount-Review',
    fetchPage: crewSeafarerBankAccountInfoGetPageBySeafarerBank,
    card: {
      title: ['crewManage.bankNo.accountTitle', 'bankAccountName'],
      lines: [
        ['crewManage.bankNo.bankAccount', 'bankNo'],
        beside(
          ['crewManage.bankNo.depositBank', 'openBank'],
          ['crewManage.bankNo.openingProvinces', 'openBankProvValue'],
        ),
        beside(['crewManage.bankNo.relationship', 'relations'], ['crewManage.bankNo.phone', 'mobilePhone']),
        beside(['crewManage.bankNo.transactionCode', 'bankTransactionNo'], ['crewManage.bankNo.purpose', 'purpose']),
        ['crewManage.bankNo.acceptCurrency', 'currencyValues'],
      ],
    },
  }),
  recordsTab('crewManage.library.blacklist', {
    key: 'BlackList-Review',
    fetchPage: crewSeafarerBlacklistInfoGetPageBlacklistsBySeafarerBlacklist,
    card: {
      title: ['crewManage.blackList.shipName', 'vesselName'],
      lines: [
        beside(
          ['crewManage.blackList.date', 'joinDate'],
          [
            'crewManage.common.status',
            ({ statusKey }) => t(statusKey === 'BLACK' ? 'crewManage.blackList.black' : 'crewManage.blackList.white'),
          ],
        ),
        ['crewManage.blackList.reason', 'reason'],
      ],
    },
  }),
  recordsTab('crewManage.library.fileInfo', {
    key: 'Attachment-Review',
    fetchPage: crewSeafarerAppendixInfoGetPageByAppendixInfo,
    // No margin, because the list has gaps between its rows.
    cardComponent: ({ record }) => h(DocumentItem, { record, fields: attachment, style: 'width: 100%; margin: 0' }),
  }),
]
