import type zh from '../zh/bj'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
