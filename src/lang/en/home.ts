import type zh from '../zh/home'
import type { EnglishOf } from '../keys'

export default {
  aisInfo: 'AIS information',
  callsign: 'Call sign',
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
} satisfies EnglishOf<typeof zh>
