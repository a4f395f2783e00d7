import type { Data } from '@/api/call'

/**
 * How far the approval of a record is; where it isn't in one, the record's own status. `read` says in which language:
 * by default as it was written.
 */
export const approvalState =
  (own = 'status', read = (field: string): ((record: Data) => unknown) => (record) => record[field] || undefined) =>
  (record: Data): unknown =>
    read(record.approveStatus ? 'approveStatus' : own)(record)
