import type zh from '../../zh/areas/map'
import type { EnglishOf } from '../../keys'

export default {
  map: {
    navistatus: 'Navigational status',
    shipLength: 'Length',
    shipWidth: 'Breadth',
    shipDraught: 'Draught',
    chart: 'Chart',
    road: 'Map',
    satellite: 'Satellite',
    begin: 'From',
    end: 'To',
    unavailable: 'The map is not available',
    noPositions: 'The positions of the ships could not be fetched',
    noTrack: 'No track could be fetched for this period',
    aisInformation: 'AIS information',
    heading: 'Heading',
    course: 'Course',
    speed: 'Speed',
    degreeSign: '°',
    knots: ' kn',
    destination: 'Destination',
    eta: 'ETA',
    lastReport: 'Last report',
    track: 'Track',
    search: 'Search',
    invalidPeriod: 'Please choose a valid period',
  },
  route: {
    newMaps: 'map',
  },
} satisfies EnglishOf<typeof zh>
