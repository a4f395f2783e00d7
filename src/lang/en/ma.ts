import type zh from '../zh/ma'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
