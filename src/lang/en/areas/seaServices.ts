/*
 * Labels the application number and the department in English for sea services.
 */
import type zh from '../../zh/areas/seaServices'
import type { EnglishOf } from '../../keys'

export default {
  navigation: {
    application: {
      sparepartno: 'Application No.',
    },
    shipSupply: {
      dept: 'Department',
    },
  },
} satisfies EnglishOf<typeof zh>
