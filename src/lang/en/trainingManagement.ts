import type zh from '../zh/trainingManagement'
import type { EnglishOf } from '../keys'

export default {} satisfies EnglishOf<typeof zh>
