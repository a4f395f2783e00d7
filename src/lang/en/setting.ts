import type zh from '../zh/setting'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
