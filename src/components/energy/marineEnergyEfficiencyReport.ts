/*
 * Lists the ships' voyage reports and shows one of them in full. The list asks for pages with a
 * fixed `statusType` of '1' and empty status and date values. A card hands its id to the detail
 * screen under another name, and the detail uses that name to fetch the record.
 */
import { oilMaritimeEnergyEfficiencyOne, oilMaritimeEnergyEfficiencyPage } from '@/api/energy'
import { fileCount } from '@/shared/cells/fileCount'
import { beside, type Cell } from '@/shared/cells/lines'
import { search, shipFilter } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell } from '@/shared/records/sections'

/**
 * Both screens use this pair: the card sets the two side by side, the detail spreads them as
 * ordinary cells. The tuple type keeps the length at two when the pair is spread into `beside`.
 */
const ports: readonly [Cell, Cell] = [
  ['energy.LastPortCall', 'lastPort'],
  ['energy.PortCall', 'thisPort'],
]

/** The ships' reports of their voyages. The list contains only reports that wait for the user. */
export const marineEnergyEfficiencyReport = recordList({
  title: 'energy.marineEnergyEfficiency',
  fetchPage: oilMaritimeEnergyEfficiencyPage,
  query: { statusType: '1', status: '', formDateStart: '', formDateEnd: '' },
  filters: [search('operation.remark39'), shipFilter()],
  card: {
    title: 'vesselName',
    lines: [['energy.VoyageNumber', 'voyageNum'], beside(...ports), fileCount('common.appends', 'appendixArray', { colon: ': ' })],
  },
  // The query key must match the one that `params` of the detail screen takes out, or the request
  // goes without an id.
  opens: ({ id }) => ({ name: 'marineEnergyEfficiencyReportDetail', query: { oilEfficiencyId: id } }),
})

export const marineEnergyEfficiencyReportDetail = recordDetail({
  title: 'energy.marineEnergyEfficiencyDetail',
  fetchRecord: oilMaritimeEnergyEfficiencyOne,
  params: ({ oilEfficiencyId }) => ({ oilEfficiencyId }),
  tabs: [
    basicsTab([['navigation.application.shipName', 'vesselName'], ['energy.VoyageNumber', 'voyageNum'], ...ports], {
      status: false,
      after: [filesCell('appendixArray')],
    }),
  ],
})
