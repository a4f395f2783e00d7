import { apiClient, get, type ApiRequest, type ApiResponse } from '@/utils/request'

/** A record from the server. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- the server decides which fields a record has
export type Data = any

/** The value if it is a list, else an empty list. */
export const listOf = (value: unknown): Data[] => (Array.isArray(value) ? value : [])

export type Call<Result = Data> = (argument?: object | string) => Promise<ApiResponse<Result>>

/** A call that reads. Its argument becomes the query; a string is the id of a company. */
export const reads =
  <Result = Data>(path: string): Call<Result> =>
  (query) =>
    get<Result>(path, typeof query === 'string' ? { compId: query } : query)

/** A call that reads a record right before it is saved. As for a write, the caller shows errors. */
export const readsLatest =
  (path: string): Call =>
  (query) =>
    apiClient.send({ method: 'get', path, query: query as object, changes: true })

/** A call that reads an array in which each index has its own meaning. */
export const readsTuple =
  <Result = Data>(path: string): Call<Result> =>
  (query) =>
    apiClient.send({ method: 'get', path, query: query as object, keepNullItems: true })

/** Only the code "200" confirms a write. An empty response, perhaps from a proxy, counts as a failure. */
async function write<Result>(request: Omit<ApiRequest, 'responseType'>): Promise<ApiResponse<Result>> {
  const response = await apiClient.send<ApiResponse<Result>>({ ...request, changes: true })
  if (response?.code !== '200') throw response
  return response
}

/** A call that writes. An object is sent as JSON, a string as a form. */
export const writes =
  <Result = Data>(path: string): Call<Result> =>
  (body) =>
    write({ method: 'post', path, body })

/** A call that writes although it is a GET request. */
export const writesByGet =
  (path: string): Call =>
  (query) =>
    write({ method: 'get', path, query: query as object })

/** A write that is part of a file transfer. */
export const writesInTransfer =
  <Result = Data>(path: string) =>
  (body: object, signal?: AbortSignal) =>
    write<Result>({ method: 'post', path, body, transfer: true, signal })

/** A call that uploads a file and reports its progress. */
export const uploads =
  <Result>(path: string) =>
  (body: FormData, { onUpload, signal }: Pick<ApiRequest, 'onUpload' | 'signal'> = {}) =>
    write<Result>({ method: 'post', path, body, transfer: true, onUpload, signal })
