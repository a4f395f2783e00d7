import type zh from '../zh/materialSupplement'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
