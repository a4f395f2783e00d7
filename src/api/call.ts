import { apiClient, get, post, type ApiResponse } from '@/utils/request'

/** A record as the server sends it. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- its fields are the server's to choose
export type Data = any

export type Call<Answer = Data> = (argument?: object | string) => Promise<ApiResponse<Answer>>

/** A call that reads: its argument goes into the address. A text alone is the company's id. */
export const reads =
  <Answer = Data>(path: string): Call<Answer> =>
  (query) =>
    get<Answer>(path, typeof query === 'string' ? { compId: query } : query)

/** A call that reads a list in which each place has a meaning, such as one section after the other. */
export const readsPlaces =
  <Answer = Data>(path: string): Call<Answer> =>
  (query) =>
    apiClient.send({ method: 'get', path, query: query as object, placesCount: true })

/** A call that writes: its argument goes into the body, a record as JSON, a text as a form. */
export const writes =
  <Answer = Data>(path: string): Call<Answer> =>
  (body) =>
    post<Answer>(path, body)

/** The same as a step of a file transfer: its failure is that of the transfer. */
export const writesInTransfer =
  <Answer = Data>(path: string): Call<Answer> =>
  (body) =>
    apiClient.send({ method: 'post', path, body, transfer: true })
