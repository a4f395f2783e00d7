import {
  crewCertStateOptions,
  crewOnBoardSeafarerInfoGetPageByOnSeafarer,
  dutyOptions,
  onBoardStateOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { asSent, day, yesNo } from '@/shared/cells/values'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import OnBoardState from './OnBoardState.vue'

export const ShipcrewList = recordList({
  title: 'crewManage.title.shipCrew',
  page: crewOnBoardSeafarerInfoGetPageByOnSeafarer,
  filters: [
    search('crewManage.common.placeHolder'),
    menu('vesselIds', shipOptions),
    menu('onStatusKey', onBoardStateOptions),
    chips('onDutyIds', 'crewManage.screenCondition.shipPost', dutyOptions),
    chips('crtStatuses', 'crewManage.screenCondition.certStatus', crewCertStateOptions),
    dateRange('beginDownday', 'endDownday', 'crewManage.crews.planDownDate', { times: [' 00:00:00', ' 23:59:59'] }),
  ],
  card: {
    title: asSent('seafarerName'),
    colon: '：',
    lines: [
      [
        ['word.ship', asSent('vesselName')],
        ['crewManage.screenCondition.shipPost', asSent('onDutyName')],
      ],
      [
        ['word.telephone', asSent('mobilePhone')],
        ['crewManage.allocateContract.onDate', day('onBoardDate')],
      ],
      [
        ['crewManage.crews.shipDays', asSent('onBoardTime')],
        ['crew.basic.SeafarerEmployAgreement', yesNo(({ agreementFlag }) => agreementFlag)],
      ],
    ],
    more: OnBoardState,
  },
  opens: ({ seafarerId }) => ({ name: 'CrewDetail', query: { seafarerId } }),
})
