/*
 * Builds the list of seafarers by ship, duty and certificate state through recordList, with each
 * card pairing its values two to a line. OnBoardState is handed over as an extra part of the card,
 * and a record leads to the same CrewDetail route that CrewList uses.
 */
import {
  crewCertStateOptions,
  crewOnBoardSeafarerInfoGetPageByOnSeafarer,
  dutyOptions,
  onBoardStateOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { beside } from '@/shared/cells/lines'
import { dateOnly, raw, yesNo } from '@/shared/cells/values'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import OnBoardState from './OnBoardState.vue'

/**
 * The date range calls dateRange directly, not optionalDates as in CrewList, so it keeps whatever
 * initial dates and onConfirm dateRange itself provides.
 */
export const ShipcrewList = recordList({
  title: 'crewManage.crews.title',
  fetchPage: crewOnBoardSeafarerInfoGetPageByOnSeafarer,
  filters: [
    search('crewManage.common.placeHolder'),
    menu('vesselIds', shipOptions),
    menu('onStatusKey', onBoardStateOptions),
    chips('onDutyIds', 'crewManage.screenCondition.shipPost', dutyOptions),
    chips('crtStatuses', 'crewManage.screenCondition.certStatus', crewCertStateOptions),
    dateRange('beginDownday', 'endDownday', 'crewManage.crews.planDownDate', { times: [' 00:00:00', ' 23:59:59'] }),
  ],
  card: {
    title: raw('seafarerName'),
    colon: '：',
    lines: [
      beside(['cg.parity.vesselName', raw('vesselName')], ['crewManage.library.shipPost', raw('onDutyName')]),
      beside(['crewManage.library.tel', raw('mobilePhone')], ['crew.service.boardingTime', dateOnly('onBoardDate')]),
      beside(
        ['crewManage.crews.shipDays', raw('onBoardTime')],
        ['crew.basic.SeafarerEmployAgreement', yesNo(({ agreementFlag }) => agreementFlag)],
      ),
    ],
    more: OnBoardState,
  },
  // The id alone is enough to open the record: recordsTab takes seafarerId from the address.
  opens: ({ seafarerId }) => ({ name: 'CrewDetail', query: { seafarerId } }),
})
