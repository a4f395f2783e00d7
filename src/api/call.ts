import { apiClient, get, type ApiRequest, type ApiResponse } from '@/utils/request'

/** A record as the server sends it. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- its fields are the server's to choose
export type Data = any

/** A list that the server sent; what arrives as none counts as absent. */
export const listOf = (value: unknown): Data[] => (Array.isArray(value) ? value : [])

export type Call<Answer = Data> = (argument?: object | string) => Promise<ApiResponse<Answer>>

/** A call that reads: its argument goes into the address. A text alone is the company's id. */
export const reads =
  <Answer = Data>(path: string): Call<Answer> =>
  (query) =>
    get<Answer>(path, typeof query === 'string' ? { compId: query } : query)

/** A call that reads a list in which each place has a meaning, such as one section after the other. */
export const readsTuple =
  <Answer = Data>(path: string): Call<Answer> =>
  (query) =>
    apiClient.send({ method: 'get', path, query: query as object, keepNullItems: true })

/** Done is what the server says is done: an empty answer, or that of something in between, says nothing. */
async function done<Answer>(request: Omit<ApiRequest, 'responseType'>): Promise<ApiResponse<Answer>> {
  const answer = await apiClient.send<ApiResponse<Answer>>({ ...request, changes: true })
  if (answer?.code !== '200') throw answer
  return answer
}

/** A call that writes: its argument goes into the body, a record as JSON, a text as a form. */
export const writes =
  <Answer = Data>(path: string): Call<Answer> =>
  (body) =>
    done({ method: 'post', path, body })

/** The one that takes its argument in the address, as if it only read. */
export const writesByAddress =
  (path: string): Call =>
  (query) =>
    done({ method: 'get', path, query: query as object })

/** A step of a file transfer. */
export const writesInTransfer =
  <Answer = Data>(path: string): Call<Answer> =>
  (body) =>
    done({ method: 'post', path, body, transfer: true })

/** Takes a file, in parts; the second argument hears how far it has come. */
export const uploads =
  <Answer>(path: string) =>
  (body: FormData, onUpload?: ApiRequest['onUpload']) =>
    done<Answer>({ method: 'post', path, body, transfer: true, onUpload })
