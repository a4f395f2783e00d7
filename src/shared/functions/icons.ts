// Each kind of work has a colour.
const ships = '#1766c2'
/**
 * Shared by the wrench, the gear and the dock. The dock belongs here and not to `ships`, so a
 * change of colour there doesn't reach it.
 */
const machinery = '#0f7f7a'
/**
 * Colours the cart, the shop and the coin as well as the icons for goods, so buying and costs look
 * like stock.
 */
const stores = '#a4620b'
/**
 * The crew icon alone uses this colour.
 */
const people = '#7a4bb5'
/**
 * Includes the megaphone, which functions.ts gives to the entry 'notice'; that entry therefore has
 * the colour of warnings and not that of `papers`.
 */
const safety = '#c2452f'
/**
 * Besides documents, this colours the bars of `figures` and the cloud.
 */
const papers = '#4a63c9'
/**
 * An entry of `icons` has the same name. In `energy: [energy, …]` the first item still reads this
 * constant, because a key of an object literal isn't a variable. The drop shares the colour.
 */
const energy = '#2f8545'

/** The colour and SVG paths of each icon, on a 24 × 24 grid. */
export const icons = {
  track: [ships, 'M12 21s-6.5-5.6-6.5-10.5a6.5 6.5 0 0 1 13 0C18.5 15.4 12 21 12 21ZM9 11.5l3-4.5 3 4.5-3-1.2-3 1.2Z'],
  ship: [
    ships,
    'M3.5 13.5 12 11l8.5 2.5-2 5.5h-13l-2-5.5ZM6.5 12.6V8h11v4.6M10 8V4.5h4V8',
    'M3 21.5c1.5 0 1.5-.8 3-.8s1.5.8 3 .8 1.5-.8 3-.8 1.5.8 3 .8 1.5-.8 3-.8 1.5.8 3 .8',
  ],
  compass: [ships, 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM15.5 8.5l-2 5-5 2 2-5 5-2Z'],
  chart: [ships, 'M3.5 6 9 4l6 2 5.5-2v14L15 20l-6-2-5.5 2V6ZM9 4v14M15 6v14'],
  log: [ships, 'M6 3.5h12v17H6v-17ZM3.8 8H6M3.8 12H6M3.8 16H6M9.5 8h5M9.5 12h5M9.5 16h3'],
  wrench: [
    machinery,
    'M14.5 6.5a4 4 0 0 1 5-2.5l-2.7 2.7 1.5 1.5L21 5.5a4 4 0 0 1-5.6 4.9L8 17.8a2 2 0 0 1-2.8-2.8l7.4-7.4 1.9-1.1Z',
  ],
  gear: [
    machinery,
    'M12 15.5a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7ZM12 3v2.5M12 18.5V21M3 12h2.5M18.5 12H21M5.6 5.6l1.8 1.8',
    'M16.6 16.6l1.8 1.8M18.4 5.6l-1.8 1.8M7.4 16.6l-1.8 1.8M12 18.5a6.5 6.5 0 1 0 0-13 6.5 6.5 0 0 0 0 13Z',
  ],
  dock: [machinery, 'M3.5 5v14.5h17V5M6.5 11.5h11l-1.8 4.5H8.3l-1.8-4.5ZM9 11.5V8h4.5v3.5M9 19.5V16M15 19.5V16'],
  cart: [stores, 'M3 4.5h2.5l2.3 10.5h9.7l2-7.5H6.2M9 19.5a1 1 0 1 0 0-.01M16.5 19.5a1 1 0 1 0 0-.01'],
  box: [stores, 'M12 3.5 20 7.5v9l-8 4-8-4v-9l8-4ZM4 7.5l8 4 8-4M12 11.5v9'],
  received: [stores, 'M12 3.5V14M8 10l4 4 4-4M4 14.5V20h16v-5.5'],
  issued: [stores, 'M12 14V3.5M8 7.5l4-4 4 4M4 14.5V20h16v-5.5'],
  counted: [stores, 'M6 5.5h12v15H6v-15ZM9.5 7V3.5h5V7M9 13.5l2.2 2.2L15.5 11'],
  shop: [stores, 'M4 20V8.5l8-5 8 5V20M4 20h16M9.5 20v-5.5h5V20M9 10.5h.01M12 10.5h.01M15 10.5h.01'],
  coin: [stores, 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM8.5 7.5 12 12l3.5-4.5M12 12v5M9 12.5h6M9 15h6'],
  crew: [
    people,
    'M9 11.5a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7ZM3 19.5c0-3.3 2.7-5 6-5s6 1.7 6 5M15.5 4.9a3.5 3.5 0 0 1 0 6.2',
    'M17.5 14.9c2.1.7 3.5 2.2 3.5 4.6',
  ],
  shield: [safety, 'M12 3l7.5 2.8v5.4c0 4.6-3 8-7.5 9.8-4.5-1.8-7.5-5.2-7.5-9.8V5.8L12 3ZM8.5 12l2.5 2.5 4.5-4.8'],
  warning: [safety, 'M12 4 21 19.5H3L12 4ZM12 10v4.5M12 17h.01'],
  megaphone: [safety, 'M4 10v4h3l9 4.5v-13L7 10H4ZM7.5 14l1.5 5.5h2.5L10.3 15.6M19 9.5a4 4 0 0 1 0 5'],
  certificate: [
    papers,
    'M5 3.5h14v11H5v-11ZM8.5 7.5h7M8.5 10.5h3.5M15.5 16.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5Z',
    'M14 16.2V21l1.5-1 1.5 1v-4.8',
  ],
  book: [papers, 'M12 6.5C10 5 7 4.5 3.5 4.5v14c3.5 0 6.5.5 8.5 2 2-1.5 5-2 8.5-2v-14C17 4.5 14 5 12 6.5ZM12 6.5v14'],
  forms: [papers, 'M8 7.5h11.5v13H8v-13ZM5 17H4.5V3.5H16V4M11 11.5h5.5M11 14.5h5.5M11 17.5h3'],
  news: [papers, 'M4 5h13v14.5H5.5A1.5 1.5 0 0 1 4 18V5ZM17 9h3v9a1.5 1.5 0 0 1-3 0M7 8.5h7v3.5H7V8.5ZM7 15h7'],
  figures: [papers, 'M4 20h16M7 16.5V12M12 16.5V8M17 16.5V4.5'],
  cloud: [papers, 'M7 18.5a4 4 0 0 1-.5-8 5.8 5.8 0 0 1 11.2 1.2 3.5 3.5 0 0 1-.2 6.8H7Z'],
  drop: [energy, 'M12 3.5s6 6.3 6 10.5a6 6 0 0 1-12 0c0-4.2 6-10.5 6-10.5ZM9 14.5a3 3 0 0 0 3 3'],
  energy: [energy, 'M13 3 5.5 13.5H11.5L11 21l7.5-10.5h-6L13 3Z'],
} as const

/**
 * Derived from the keys, so a new icon extends the type, and removing or renaming one makes the
 * rows in functions.ts that still name it fail the type check. 'forms' has to stay, because
 * `iconOfArea` falls back to it for an unknown business type. The colour is followed by one path
 * in some entries and by two in others, such as `ship` and `gear`, so code that draws an icon
 * needs every item after the first.
 */
export type IconName = keyof typeof icons
