import type zh from '../zh/cw'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
