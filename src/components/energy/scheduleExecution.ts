/*
 * Lists the reports on carried out energy efficiency plans and shows one with its measures. The
 * list narrows by text, work queue, ship, status and date. A card passes its id on as
 * `oilManagementId`, which the detail needs for its request. The detail has one tab for the basic
 * data, with remark and files at its end, and one for the measures.
 */
import {
  oilEnergyEfficiencyManagementGetIosOne,
  oilEnergyEfficiencyManagementPage,
  oilEnergyEfficiencyManagementStatusOptions,
} from '@/api/energy'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { dateRange, search, shipFilter, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, lineGroups, textBlock, when } from '@/shared/records/sections'
import { remarkAndFiles } from './remarkAndFiles'

/** Reports of how the ships carried out their energy efficiency plans. */
export const scheduleExecution = recordList({
  title: 'energy.scheduleExecution',
  fetchPage: oilEnergyEfficiencyManagementPage,
  filters: [
    search('sea.hint1'),
    workQueue('queryType', '0'),
    shipFilter(),
    statuses(oilEnergyEfficiencyManagementStatusOptions, 'status'),
    dateRange('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['insp.own.voyage', 'voyageNumber'],
    lines: [
      ['cg.parity.vesselName', 'vesselName'],
      ['energy.scheduledExecutionStartTime', 'voyageStartTime'],
      beside(...createdBy('reporter', 'reportDate')),
    ],
    status: approvalState('statusName'),
  },
  // The list calls the field `id`, but the detail screen and its request know it as
  // `oilManagementId`, so it is renamed on the way.
  opens: ({ id }) => ({ name: 'scheduleExecutionDetail', query: { oilManagementId: id } }),
})

/**
 * Both names of the id end up as `oilManagementId`: a link with only `oilFuelInventoryReportId` 12
 * sends `oilManagementId` 12. `??` falls back just on null or undefined, so an empty
 * `oilManagementId` would be sent as it is. In the second tab, the groups come from `oilIosDetail`
 * and the lines of each group from its `oilDetail`. With a missing or empty `oilIosDetail` the
 * groups are left out, while the explanation stays outside that condition.
 */
export const scheduleExecutionDetail = recordDetail({
  title: 'energy.scheduleExecutionDetail',
  fetchRecord: oilEnergyEfficiencyManagementGetIosOne,
  // In the links of tasks and messages, the id has another name.
  params: ({ oilManagementId, oilFuelInventoryReportId }) => ({
    oilManagementId: oilManagementId ?? oilFuelInventoryReportId,
  }),
  tabs: [
    basicsTab(
      [
        ['insp.own.voyage', 'voyageNumber'],
        ['navigation.application.shipName', 'vesselName'],
        ...createdBy('reporter', 'reportDate'),
        ['energy.scheduledExecutionStartTime', 'voyageStartTime'],
        ['energy.ScheduledExecutionEndTime', 'voyageEndTime'],
      ],
      { after: remarkAndFiles },
    ),
    {
      title: 'energy.energyEfficiencyMeasures',
      sections: [
        ...when(({ oilIosDetail }) => oilIosDetail?.length, [
          lineGroups({
            groups: 'oilIosDetail',
            heading: { title: ['energy.energyEfficiencyMeasures', 'surveyPort'] },
            lines: 'oilDetail',
            card: {
              title: ['energy.energyEfficiencyMeasures', 'surveyPort'],
              lines: [['energy.performer', 'reporter']],
            },
          }),
        ]),
        textBlock('master_description', 'energy.explain'),
      ],
    },
  ],
})
