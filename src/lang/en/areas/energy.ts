import type zh from '../../zh/areas/energy'
import type { EnglishOf } from '../../keys'

export default {
  navigation: {
    application: {
      applUserName: 'Applicant',
    },
  },
} satisfies EnglishOf<typeof zh>
