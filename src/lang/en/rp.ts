import type zh from '../zh/rp'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
