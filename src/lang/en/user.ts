import type zh from '../zh/user'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
