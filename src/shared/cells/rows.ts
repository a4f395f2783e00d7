import { listOf, type Data } from '@/api/call'

/** A list that a record holds: the name of its field, or a function. */
export type Rows = string | ((record: Data) => Data[])

export const rowsIn = (record: Data, rows: Rows): Data[] => listOf(typeof rows === 'function' ? rows(record) : record[rows])
