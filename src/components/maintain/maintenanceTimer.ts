/*
 * Sets up the list of equipment timers and the detail screen of one timer. The list passes the
 * whole timer and its ship's name along when a card is opened, and `fetchRecord` takes them from
 * there instead of asking the server. It adds `related` and `updates`, whose names must match the
 * keys given to the two `lazyTab` calls. If nothing was handed over, the record is empty and the
 * first tab shows `noData`.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import {
  maintainDeviceTimerInfoGetPageByCondition,
  maintainDeviceTimerInfoQueryMaintainDevice,
  maintainDeviceTimerUpdateHisGetReportPageByCondition,
  maintainShipOptionsWithoutAll,
  shipRoleOptions,
} from '@/api/maintain'
import { t, type MessageKey } from '@/lang'
import { handedOver } from '@/router/navigation'
import type { Card } from '@/shared/cells/card'
import { beside, type Cell } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import ChildCards from '@/shared/records/ChildCards.vue'
import { recordDetail } from '@/shared/records/recordDetail'
import { cells, noData, when } from '@/shared/records/sections'
import { formatDays } from '@/utils/dateFormat'
import { toNumber } from '@/utils/numbers'
import { userInfo } from '@/utils/session'
import { oneShip } from './filters'
import { lazyRows, lazyTab } from './lazyRows'
import { warning } from './marks'
import { isDue } from './warnings'

/**
 * `toNumber` only decides whether there is something to show; the text is the field as it came. So
 * 120 becomes 120 with the unit, while 0 or a missing value gives undefined.
 */
const hours = (field: string) => (record: Data) =>
  toNumber(record[field]) ? `${record[field]}${t('wb.equipmentManagement.unitH')}` : undefined

/** The timers that count the running hours of a ship's equipment. */
export const maintenanceTimer = recordList({
  title: 'route.equipmentTimer',
  fetchPage: maintainDeviceTimerInfoGetPageByCondition,
  query: { orderColunm: 'deviceName', order: '' },
  filters: [
    search('wb.equipmentClock.hint3'),
    menu('ifWarn', () => [
      { text: t('common.all'), value: '0' },
      { text: t('wb.common.warn'), value: '1' },
    ]),
    oneShip,
    menu('principalId', shipRoleOptions, { caption: 'wb.plan.deviceManager' }),
  ],
  card: {
    // A reading of 1 March with a cycle of 7 days brings the mark from 7 March on. Without a valid
    // reading date there is no mark.
    mark: (timer) => (isDue(timer) ? warning() : undefined),
    title: 'deviceName',
    colon: '：',
    lines: [
      beside(
        ['wb.equipmentClock.equipmentSupervisor', 'principalName'],
        ['wb.equipmentClock.startDate', raw('timerStartupDate')],
      ),
      beside(
        ['wb.timerHistory.date', 'clockRecordDate'],
        ['wb.equipmentClock.cumulativeNum', hours('totalRunningTime')],
      ),
      beside(
        ['wb.equipmentClock.dayHouses', hours('averageRunningTime')],
        ['wb.equipmentClock.warnCycle', ({ warnTime }) => (Number(warnTime) ? formatDays(warnTime) : undefined)],
      ),
    ],
  },
  // The detail screen shows the ship's name, which is looked up here by `vesselId`. Both ids are
  // compared as text, so 5 matches '5'. A ship that isn't among the options gives an empty name.
  opens: (timer) => ({
    name: 'maintenanceTimerDetail',
    query: { id: timer.id },
    handOver: {
      info: timer,
      ship: maintainShipOptionsWithoutAll().find(({ value }) => String(value) === String(timer.vesselId))?.text ?? '',
    },
  }),
})

/**
 * The timer's `id` is sent as `timerId`, together with the ship and the user's company id.
 */
const loadUpdates = ({ id: timerId, vesselId }: Data) =>
  lazyRows(async () => {
    const { compId } = userInfo()
    // One request for the first page, so the tab gets at most 50 updates.
    const query = { currentPage: 1, pageSize: 50, order: '', compId, vesselId, timerId }
    return (await maintainDeviceTimerUpdateHisGetReportPageByCondition(query)).data?.records
  })

/**
 * The rows are one level deeper here than in a paged answer: in `maintainDeviceInfo`, not in
 * `records`.
 */
const loadRelatedEquipment = ({ id }: Data) =>
  lazyRows(async () => (await maintainDeviceTimerInfoQueryMaintainDevice({ id })).data?.maintainDeviceInfo)

/**
 * Takes the card first and the rows later, when `lazyTab` has them. `ChildCards` expects a record
 * and a function that finds rows in it; as the rows are already known, the record is empty and the
 * function ignores it.
 */
const cards = (card: Card) => (rows: Data[]) => h(ChildCards, { record: {}, rows: () => rows, card })

/**
 * The unit stands in the label, not after the value as with `hours`. The label is a function, so
 * it is translated when it is shown and not once when the module loads.
 */
const inHours = (label: MessageKey, field: string): Cell => [
  { label: () => `${t(label)} (${t('wb.equipmentManagement.unitH')})` },
  field,
]

/** The list hands the timer over. Only its related equipment and its updates are loaded. */
export const maintenanceTimerDetail = recordDetail({
  title: 'route.equipmentTimer',
  async fetchRecord() {
    const { info: timer, ship } = handedOver<{ info: Data; ship: string }>()
    // `handedOver` can come back without a timer, despite its type. Then `data` stays undefined,
    // and neither loader is created with a missing id.
    const data = timer && { ...timer, ship, related: loadRelatedEquipment(timer), updates: loadUpdates(timer) }
    // Has the shape of a successful server answer, which `recordDetail` gets from other
    // `fetchRecord` functions.
    return { code: '200', data }
  },
  ...readOnly,
  tabs: [
    {
      title: 'wb.common.basicInfo',
      sections: [
        ...when(({ id }) => id, [
          cells([
            ['wb.plan.vesselName', 'ship'],
            ['wb.plan.deviceName', 'deviceName'],
            ['wb.plan.deviceManager', 'principalName'],
            ['wb.equipmentClock.startDate', 'timerStartupDate'],
            ['wb.timerHistory.date', 'clockRecordDate'],
            inHours('wb.equipmentClock.cumulativeNum', 'totalRunningTime'),
            inHours('wb.equipmentClock.dayHouses', 'averageRunningTime'),
          ]),
        ]),
        ...when(({ id }) => !id, [noData]),
      ],
    },
    lazyTab('wb.equipmentClock.relateEquipment', 'related', cards({
      title: 'deviceName',
      lines: [
        beside(
          ['wb.timerHistory.equipmentSupervisor', 'recordUserName'],
          ['wb.equipmentClock.startDate', 'timerStartupDate'],
        ),
        beside(['wb.equipmentClock.cumulativeNum', 'totalRunningTime'], ['wb.timerHistory.date', 'clockRecordDate']),
        ['wb.timerHistory.average', 'averageRunningTime'],
        [
          'wb.equipmentClock.state',
          ({ parentDeviceName: parent }) =>
            parent ? `${t('wb.equipmentClock.leftHand')}${parent}${t('wb.equipmentClock.rightHand')}` : undefined,
        ],
      ],
    })),
    lazyTab('route.clockUpdateHistory', 'updates', cards({
      title: 'deviceName',
      lines: [
        beside(
          ['wb.timerHistory.equipmentSupervisor', 'principalName'],
          ['wb.timerHistory.addTime', raw('operateTime')],
        ),
        beside(['wb.timerHistory.operator', 'recordUserName'], ['wb.timerHistory.add', 'increaseRunningTime']),
        beside(['wb.timerHistory.date', 'clockRecordDate'], ['wb.timerHistory.average', hours('averageRunningTime')]),
      ],
    })),
  ],
})
