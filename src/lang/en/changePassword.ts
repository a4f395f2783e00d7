import type zh from '../zh/changePassword'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
