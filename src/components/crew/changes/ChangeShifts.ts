/*
 * Describes the list of crew handovers and the screen of a single one. The list loads pages of
 * handovers, which can be narrowed by text, ship, duty and date, and its card shows the state in
 * the same way as the bills of the cost screens. A card opens the detail by the name
 * ChangesShiftsDetail, which has to stay spelled like the export below. The detail then loads its
 * own record and doesn't rely on the fields of the card.
 */
import {
  anyStateDutyOptions,
  crewChangeShiftsInfoGetChangeShiftsInfo,
  crewChangeShiftsInfoGetPageByCondition,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { localized } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { chips, dateRange, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, remark } from '@/shared/records/sections'
import { crewBasicsTab } from '../crewRecord'

/** The handovers from seafarers who leave a ship to their successors. */
export const ChangeShifts = recordList({
  title: 'crewManage.changeShifts.records',
  fetchPage: crewChangeShiftsInfoGetPageByCondition,
  query: { changeStartDate: '', changeEndDate: '', order: '', orderColumn: '' },
  filters: [
    search('crewManage.changeShifts.placeHolder'),
    menu('vesselIdArr', shipOptions),
    chips('dutyIdArr', 'crewManage.changeShifts.transferPost', anyStateDutyOptions),
    dateRange('startDate', 'endDate', 'crewManage.changeShifts.changeDate'),
  ],
  card: {
    title: ['crewManage.changeShifts.transferPost', 'dutyName'],
    colon: '：',
    lines: [
      beside(['crewManage.changeShifts.ship', 'vesselName'], ['crewManage.changeShifts.peopole', 'supervisor']),
      beside(
        ['crewManage.changeShifts.downCrew', 'seafarerNameDown'],
        ['crewManage.changeShifts.onCrew', 'seafarerNameOn'],
      ),
      ['crewManage.changeShifts.changeDate', 'handoverDate'],
    ],
    status: ['crewManage.changeShifts.status', approvalState('status', localized)],
  },
  opens: 'ChangesShiftsDetail',
})

/**
 * There is no transform here, so the cells read their fields straight from the record that the
 * server sends. The fields of the card appear again, joined by the time and place of the handover,
 * remarks and files. The readOnly settings stand where the cost bills pass their histories and
 * approval buttons; a setting written after the spread would override one of the same name.
 */
export const ChangesShiftsDetail = recordDetail({
  title: 'crewManage.changeShifts.recordsDetail',
  fetchRecord: crewChangeShiftsInfoGetChangeShiftsInfo,
  ...readOnly,
  tabs: [
    crewBasicsTab(
      [
        ['crewManage.changeShifts.ship', 'vesselName'],
        ['crewManage.changeShifts.transferPost', 'dutyName'],
        ['crewManage.changeShifts.downCrew', 'seafarerNameDown'],
        ['crewManage.changeShifts.onCrew', 'seafarerNameOn'],
        ['crewManage.changeShifts.peopole', 'supervisor'],
        ['crewManage.changeShifts.changeDate', 'handoverDate'],
        ['crewManage.changeShifts.changeTime', 'handoverTime'],
        ['crewManage.changeShifts.changePlace', 'handoverPort'],
      ],
      [
        remark('remarks', 'crewManage.changeShifts.remark'),
        remark('editData', 'crewManage.changeShifts.records'),
        filesCell('addressUrl', 'crewManage.changeShifts.file', 'addressCount'),
      ],
    ),
  ],
})
