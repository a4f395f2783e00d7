import { listOf, type Data } from '@/api/call'

/** A list in a record: the name of its field, or a function that returns it. */
export type Rows = string | ((record: Data) => Data[])

export const rowsIn = (record: Data, rows: Rows): Data[] => listOf(typeof rows === 'function' ? rows(record) : record[rows])
