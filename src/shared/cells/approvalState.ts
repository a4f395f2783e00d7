import type { Data } from '@/api/call'

/**
 * The approval status of a record, or its own status if it isn't being approved. `read` can be a function such as
 * `localized`; by default the status is shown as the server sends it.
 */
export const approvalState =
  (own = 'status', read = (field: string): ((record: Data) => unknown) => (record) => record[field] || undefined) =>
  (record: Data): unknown =>
    read(record.approveStatus ? 'approveStatus' : own)(record)
