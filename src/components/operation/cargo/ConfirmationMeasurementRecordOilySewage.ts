/*
 * Describes the list of oily sewage measurements and the screen for one of them. The measured
 * values are fields of the record itself, so the second tab shows them as cells and needs no
 * document. The list asks for pages by condition, and the detail screen reads its record through a
 * separate call.
 */
import {
  operationOilSewageRecordInfoFindInfoById,
  operationOilSewageRecordInfoGetPageByCondition,
  operationOilSewageRecordInfoStatusOptions,
} from '@/api/operation/cargo'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { cells } from '@/shared/records/sections'
import { recordFilters } from '../filters'
import { cargoBasics } from './cargoRecord'

/**
 * The card shows only the previous cargo, the washing site and the time of the values in the
 * second tab; the volumes appear after opening.
 */
export const ConfirmationMeasurementRecordOilySewage = recordList({
  title: 'operation.ConfirmationMeasurementRecordOilySewage',
  fetchPage: operationOilSewageRecordInfoGetPageByCondition,
  filters: recordFilters('operation.remark57', operationOilSewageRecordInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      beside(['dispatch.common.voyageUnit', 'voyage'], ['operation.NameForeLoadedCargo', 'beforeGoodsName']),
      ['operation.WashingSites', 'cleanTankPlace'],
      ['operation.MeasureTime', 'measurementDate'],
      ...createdBy(),
    ],
    status: 'statusName',
  },
  opens: 'ConfirmationMeasurementRecordOilySewageDetail',
})

/**
 * measurementDate is the same field as on the card, though its label differs there. Renaming it
 * means changing both places.
 */
export const ConfirmationMeasurementRecordOilySewageDetail = recordDetail({
  title: 'operation.ConfirmationMeasurementRecordOilySewageDetail',
  fetchRecord: operationOilSewageRecordInfoFindInfoById,
  tabs: [
    cargoBasics(),
    {
      title: 'operation.ConfirmationMeasurementRecordOilySewage',
      sections: [
        cells([
          ['operation.NameForeLoadedCargo', 'beforeGoodsName'],
          ['operation.WashingSites', 'cleanTankPlace'],
          ['operation.OilSewageReceivingSite', 'sewageReceivePlace'],
          ['operation.MeasurementDate', 'measurementDate'],
          ['operation.RestingTime', 'letStand'],
          ['operation.VolumeDirtyOil', 'oilVolume'],
          ['operation.VolumeSewage', 'sewageVolume'],
        ]),
      ],
    },
  ],
})
