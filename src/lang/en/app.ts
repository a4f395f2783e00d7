import type zh from '../zh/app'
import type { EnglishOf } from '../keys'

export default {
  appName: 'Corvana Ship Management',
  currency: {
    noDataAvailable: 'Nothing here yet',
    download: 'Download',
  },
  grzxTitle: 'My account',
  grzxBm: 'Department',
  grzxGlcb: 'My ships',
  grzxXgmm: 'Change password',
  homeGd: 'More',
  newsListTitle: 'Company news',
  newsListSearchAll: 'All kinds',
  newsListSearchCDate: 'Date published',
} satisfies EnglishOf<typeof zh>
