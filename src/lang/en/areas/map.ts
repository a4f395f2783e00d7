/*
 * Provides the English texts for a ship map: AIS details, map layers, the track search and
 * messages about positions.
 */
import type zh from '../../zh/areas/map'
import type { EnglishOf } from '../../keys'

/**
 * The text in knot starts with a blank and unit does not, so 12.5 gives "12.5 kn" and 87 gives
 * "87°" when joined directly. Keep noPosition, a failed fetch, distinct from positionMissing, a
 * ship without a current position.
 */
export default {
  home: {
    aisInfo: 'AIS information',
    hdg: 'Heading',
    cog: 'Course',
    sog: 'Speed',
    unit: '°',
    knot: ' kn',
    destStd: 'Destination',
    etaStd: 'ETA',
    lastdyn: 'Last report',
    trunk: 'Track',
    query: 'Search',
    cancel: 'Cancel',
    queryError: 'Please choose a valid period',
  },
  map: {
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
    retrying: 'Could not fetch all positions. Trying again',
    positionLoading: 'Fetching the position',
    noPosition: 'Could not fetch the position',
    positionMissing: 'This ship has no current position',
    withoutPosition: 'Ships without a position',
    noTrack: 'No track could be fetched for this period',
  },
  route: {
    newMaps: 'map',
  },
} satisfies EnglishOf<typeof zh>
