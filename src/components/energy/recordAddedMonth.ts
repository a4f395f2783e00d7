/*
 * Shows the single bunkerings behind one fuel's monthly total, a card for each. The fuel's id and
 * the ship's id come in together and go to the server together.
 */
import type { Data } from '@/api/call'
import { oilVoyageConsumptionInfoGetIosOilDetail } from '@/api/energy'
import { beside } from '@/shared/cells/lines'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { childCards } from '@/shared/records/sections'

/** A ship's bunkerings of one fuel in a month. */
export const recordAddedMonth = recordDetail({
  title: 'energy.recordDetailsAreAddedMonth',
  fetchRecord: oilVoyageConsumptionInfoGetIosOilDetail,
  params: ({ id, vesselId }) => ({ id, vesselId }),
  // The cards need a named field to read, so the bare array is wrapped in `bunkerings`; an answer
  // that is no array, such as null, becomes an empty list.
  transform: (data: Data) => ({ bunkerings: Array.isArray(data) ? data : [] }),
  histories: operationHistory,
  tabs: [
    {
      title: 'wb.common.basicInfo',
      sections: [
        childCards('bunkerings', {
          title: ['energy.installationDate', 'bunkeringDate'],
          lines: [
            beside(['energy.addLocation', 'roadstead'], ['energy.quantity', 'stockTotalWeight']),
          ],
        }),
      ],
    },
  ],
})
