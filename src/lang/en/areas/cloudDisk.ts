import type zh from '../../zh/areas/cloudDisk'
import type { EnglishOf } from '../../keys'

export default {} satisfies EnglishOf<typeof zh>
