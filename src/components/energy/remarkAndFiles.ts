import { filesCell, remark } from '@/shared/records/sections'

/** The last sections of a record's first tab. */
export const remarkAndFiles = [remark('recordMemo'), filesCell('appendixArray')]
