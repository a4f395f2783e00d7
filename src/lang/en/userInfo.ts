import type zh from '../zh/userInfo'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
