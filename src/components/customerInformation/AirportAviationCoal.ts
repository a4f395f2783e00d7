/*
 * Shows the fuel and water transport volumes of airports by year, as a list with a card for each
 * year and a detail screen. The card reads two things from the same `details` array: the subtotals
 * from its last row and the airports from the rows before it. Both depend on the server keeping
 * the subtotal row at the end.
 */
import { listOf, type Data } from '@/api/call'
import {
  airportAviationCoalGetDetail,
  airportAviationCoalGetPage,
  airportAviationCoalYearOptions,
} from '@/api/customers'
import { cardBlocks } from '@/shared/cells/cardBlocks'
import { createdBy } from '@/shared/cells/createdBy'
import { beside, labelled, type Line } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { childCards } from '@/shared/records/sections'
import { customerList } from './customerList'
import { customerRecord, particulars } from './customerRecord'

/** The last row of `details` contains the subtotals of the airports before it. */
const subtotal = (field: string) => (year: Data) => year.details?.at(-1)?.[field] ?? ''
/**
 * Drops the subtotal row, so it doesn't appear as an airport. Three rows give two airports, and a
 * single row gives none. If the subtotals were no longer sent, the last airport would vanish from
 * here and its volumes would show as the subtotals.
 */
const airports = (year: Data) => listOf(year.details).slice(0, -1)

const airport: Line[] = [
  ['customerInformation.airport', raw('airport')],
  beside(
    ['customerInformation.FuelVolume', raw('oilAmount')],
    ['customerInformation.WaterTransportDemand', raw('coalAmount')],
  ),
]

export const AirportAviationCoal = customerList({
  title: 'route.airportAviationCoal',
  fetchPage: airportAviationCoalGetPage,
  filters: [menu('years', airportAviationCoalYearOptions, { title: 'customerInformation.year', reloadOnReturn: true })],
  card: {
    // The title carries its own label and the same colon as the airport lines below.
    title: (year) => labelled(year, ['customerInformation.year', raw('years')], ': '),
    lines: [
      ['customerInformation.SubtotalOfRefuelingVolume', subtotal('oilAmount')],
      ['customerInformation.SubtotalOfWaterTransportDemand', subtotal('coalAmount')],
    ],
    more: cardBlocks(airports, airport, { colon: ': ', icon: 'location-o' }),
  },
  opens: 'AirportAviationCoalInfo',
})

export const AirportAviationCoalInfo = customerRecord({
  title: 'route.airportAviationCoalInfo',
  fetchRecord: airportAviationCoalGetDetail,
  tabs: [
    particulars([
      ['customerInformation.yearF', 'years'],
      ...createdBy(),
    ]),
    {
      title: 'customerInformation.AirportInformation',
      sections: [
        childCards('details', {
          title: ['customerInformation.airport', 'airport'],
          lines: [
            ['customerInformation.FuelVolume', 'oilAmount'],
            ['customerInformation.WaterTransportDemand', 'coalAmount'],
          ],
        }),
      ],
    },
  ],
})
