import { filesCell, remark } from '@/shared/records/sections'

/** What stands at the end of a record's first page. */
export const ending = [remark('recordMemo'), filesCell('appendixArray')]
