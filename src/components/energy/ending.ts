import { attachments, remark } from '@/shared/records/sections'

/** What stands at the end of a record's first page. */
export const ending = [remark('recordMemo'), attachments('appendixArray')]
