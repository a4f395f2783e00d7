import type zh from '../../zh/areas/cloudDisk'
import type { EnglishOf } from '../../keys'

export default {
  app: {
    cloudDisk: {
      downloadTaskAdd: 'Added to the downloads',
    },
  },
} satisfies EnglishOf<typeof zh>
