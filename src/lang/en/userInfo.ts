import type zh from '../zh/userInfo'
import type { EnglishOf } from '../keys'

export default {
  chName: 'Chinese name',
  enName: 'English name',
  phoneNum: 'Mobile',
  sex: 'Sex',
  company: 'Company',
  dept: 'Department',
  duty: 'Position',
} satisfies EnglishOf<typeof zh>
