/*
 * Supplies the map's English labels and failure texts. A missing map, missing ship positions and a
 * missing track each have a text, so the user learns which part failed; road is the plain 'Map'
 * next to chart and satellite.
 */
import type zh from '../zh/map'
import type { EnglishOf } from '../keys'

export default {
  allShips: 'All ships',
  navistatus: 'Navigational status',
  shipLength: 'Length',
  shipWidth: 'Breadth',
  shipDraught: 'Draught',
  chart: 'Chart',
  road: 'Map',
  satellite: 'Satellite',
  date: 'Date',
  time: 'Time',
  begin: 'From',
  end: 'To',
  unavailable: 'The map is not available',
  noPositions: 'The positions of the ships could not be fetched',
  noTrack: 'No track could be fetched for this period',
} satisfies EnglishOf<typeof zh>
