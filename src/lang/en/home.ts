import type zh from '../zh/home'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
