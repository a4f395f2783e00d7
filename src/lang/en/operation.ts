import type zh from '../zh/operation'
import type { EnglishOf } from '../keys'

export default {
  standardManagement: 'Standards',
  settlementManagement: 'Settlement management',
  customerInformation: 'Customer information',
  allYear: 'All years',
} satisfies EnglishOf<typeof zh>
