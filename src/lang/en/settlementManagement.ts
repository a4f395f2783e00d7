import type zh from '../zh/settlementManagement'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
