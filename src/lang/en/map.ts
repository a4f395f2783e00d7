import type zh from '../zh/map'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
