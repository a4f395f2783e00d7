/*
 * Lists the voyage orders of the ships and shows one order in full. The list narrows its pages by
 * text, queue, ship, status and dates, and a card leads to the detail named in opens. The detail
 * splits the order in two tabs: the voyage with its attached files, and the cargo with the special
 * matters as a block of text.
 */
import {
  operationVoyageTaskInfoFindInfoById,
  operationVoyageTaskInfoGetPageByCondition,
  operationVoyageTaskInfoStatusOptions,
} from '@/api/operation/plans'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { statusText, valueOf } from '@/shared/cells/values'
import { dateRange, search, shipFilter, statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells, filesCell, textBlock } from '@/shared/records/sections'

/** The orders to a ship for its next voyage. */
export const voyageSchedule = recordList({
  title: 'operation.voyageSchedule',
  fetchPage: operationVoyageTaskInfoGetPageByCondition,
  filters: [
    search('operation.message04'),
    workQueue('statusFlagArr', '3'),
    shipFilter(),
    statuses(operationVoyageTaskInfoStatusOptions, 'status'),
    dateRange('startDate', 'endDate'),
  ],
  card: {
    // A function, since the title needs two fields: vesselName 'Ocean' and voyage '2401' give
    // 'Ocean-2401'. The hyphen is fixed and stands there whatever the fields hold.
    title: (order) => `${valueOf(order, 'vesselName')}-${valueOf(order, 'voyage')}`,
    lines: [
      ['operation.voyageMissionBookTask', 'workNum'],
      ['operation.aiRoute', 'routes'],
      beside(['operation.needWashHold', 'washingFlag'], ['operation.loadingPortDock', 'loadingPort']),
      ['operation.expectedLoaded', 'expectLoadDate'],
      ...createdBy(),
    ],
    status: statusText,
  },
  opens: 'voyageScheduleDetail',
})

/**
 * Repeats the fields of the card, but routes, washingFlag and expectLoadDate have other label keys
 * here, so a new wording has to be entered under both keys. In place of the createdBy lines it
 * shows issuanceDate and preparedBy.
 */
export const voyageScheduleDetail = recordDetail({
  title: 'operation.voyageScheduleDetail',
  fetchRecord: operationVoyageTaskInfoFindInfoById,
  tabs: [
    basicsTab(
      [
        ['operation.voyageMissionBookTask', 'workNum'],
        ['navigation.application.shipName', 'vesselName'],
        ['dispatch.common.voyageUnit', 'voyage'],
        ['operation.ownerCargo', 'shipperName'],
        ['operation.airLine', 'routes'],
        ['operation.businessType', 'businessType'],
        ['operation.doYouNeedWash', 'washingFlag'],
        ['operation.loadingPortDock', 'loadingPort'],
        ['operation.expectedLloaded', 'expectLoadDate'],
        ['operation.portOfDischargeDock', 'dischargePort'],
        ['operation.whetherMaterialOrderGenerated', 'logisticsFlag'],
        ['operation.dateIssue', 'issuanceDate'],
        ['cg.spareParity.makeUserName', 'preparedBy'],
      ],
      { after: [filesCell()] },
    ),
    {
      title: 'operation.cargoInformationDescription',
      sections: [
        cells([
          ['operation.descriptionGoods', 'goodsName'],
          ['operation.quantityCargo', 'goodsNumber'],
        ]),
        textBlock('specialMatters', 'operation.notesSpecialMatters'),
      ],
    },
  ],
})
