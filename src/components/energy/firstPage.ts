import type { Call, Data } from '@/api/call'
import { allAtOnce } from '@/shared/figures/allAtOnce'
import type { Query } from '@/shared/lists/filters'

/** For tables that the server gives as a whole, though it wants to be asked for their first page. */
export const firstPage = (ask: Call, arranged?: (rows: Data[]) => Data[]) =>
  allAtOnce((query) => ask({ ...(query as Query), currentPage: 1 }), arranged)
