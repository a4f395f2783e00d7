import type zh from '../zh/app'
import type { EnglishOf } from '../keys'

export default {
  appName: 'Corvana Ship Management',
  currency: {
    noDataAvailable: 'Nothing here yet',
    download: 'Download',
    openInBrowser: 'Open in the browser',
  },
  homeGd: 'More',
} satisfies EnglishOf<typeof zh>
