import type zh from '../zh/news'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
