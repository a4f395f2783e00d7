import axios, { AxiosError, type AxiosProgressEvent, type InternalAxiosRequestConfig } from 'axios'
import { t, textIfAny } from '@/lang'
import { alert, toast } from './dialogs'
import { deviceStore } from './deviceStore'
import { onlineStatus } from './session'
import { settings } from './settings'
import { during, hasUnfinishedWork } from './unfinished'

/** What the server answers to every call that doesn't fetch a file. */
export interface ApiResponse<Data = unknown> {
  code?: string
  data?: Data
  message?: string
}

export interface PageResult<Row = Record<string, unknown>> {
  records?: Row[]
  total?: number
}

export interface ApiRequest {
  method: 'get' | 'post'
  path: string
  query?: object
  /** A record goes out as JSON, a text as a form, FormData in parts. */
  body?: object | string
  headers?: Record<string, string>
  answer?: 'json' | 'blob'
  /** The answer's data is a list in which each place has a meaning: an empty one stays. */
  placesCount?: boolean
  /** Changes something on the server: whoever sends it says how it has ended. */
  changes?: boolean
  /** A file transfer has no time limit, and shows its own failure. */
  transfer?: boolean
  onUpload?: (event: AxiosProgressEvent) => void
  onDownload?: (event: AxiosProgressEvent) => void
}

declare module 'axios' {
  interface AxiosRequestConfig {
    silent?: boolean
    sentAt?: number
  }
}

const tokenKey = 'wf-pf_admin-token'
/** Numbers: the same code as a text refuses the one request. */
const sessionEndCodes: unknown[] = [-1022, 403, 401]

export const endsSession = (answer?: ApiResponse): boolean => sessionEndCodes.includes(answer?.code)

export const readAuthToken = (): string | null => sessionStorage.getItem(tokenKey)
export const saveAuthToken = (token: string): void => sessionStorage.setItem(tokenKey, token)

let toLogin: () => unknown = () => {}

/** Tells the client how to reach the login screen. */
export function connectRequests(leadToLogin: () => unknown): void {
  toLogin = leadToLogin
}

/** The server sends null for a row of its database that holds nothing: it is no record. A list of plain values stays. */
const withoutNullRows = (_: string, value: unknown) =>
  Array.isArray(value) && value.every((row) => typeof row === 'object') ? value.filter(Boolean) : value

const client = axios.create({
  baseURL: settings.serverBaseUrl,
  withCredentials: true,
  timeout: 60_000,
  headers: { 'X-Requested-With': 'XMLHttpRequest' },
  // The session's token stands in a header. Looking for one in a cookie would hold every request back.
  xsrfCookieName: '',
  // A proxy's page is no answer, least of all to a decision.
  transitional: { silentJSONParsing: false },
})

const authorization = (): string => readAuthToken() ?? ''

function prepareRequest(config: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  config.sentAt = Date.now()
  config.url += `${config.url!.includes('?') ? '&' : '?'}time=${config.sentAt}`
  config.headers.set('Authorization', authorization())
  return config
}

// Otherwise a request of a new screen would leave only after the screen has been drawn.
client.interceptors.request.use(prepareRequest, null, { synchronous: true })

client.interceptors.response.use(function checkResponseCode(response) {
  const code = response.data?.code
  if (code && code !== '200') throw response.data
  return response
}, handleHttpError)

export const apiClient = {
  /** Gives the whole envelope, or the file. Fails with the envelope of a refusal, or with the transport's error. */
  async send<Answer = ApiResponse>(request: ApiRequest): Promise<Answer> {
    const form = typeof request.body === 'string' ? { 'Content-Type': 'application/x-www-form-urlencoded' } : undefined
    const sending = client.request<Answer>({
      method: request.method,
      url: request.path,
      params: request.query,
      data: request.body,
      headers: { ...form, ...request.headers },
      responseType: request.answer ?? 'json',
      parseReviver: request.placesCount
        ? (key, value) => (key === 'data' ? value : withoutNullRows(key, value))
        : withoutNullRows,
      silent: request.changes || request.transfer,
      timeout: request.transfer ? 0 : undefined,
      onUploadProgress: request.onUpload,
      onDownloadProgress: request.onDownload,
    })
    const mustEnd = request.method === 'post' || request.changes || request.transfer
    return (await (mustEnd ? during(sending) : sending)).data
  },
}

export const get = <Data>(path: string, query?: object): Promise<ApiResponse<Data>> =>
  apiClient.send({ method: 'get', path, query })

export const post = <Data>(path: string, body?: object | string): Promise<ApiResponse<Data>> =>
  apiClient.send({ method: 'post', path, body })

export const authLogout = () => post('/auth/api/logout')

function handleHttpError(error: AxiosError<ApiResponse>): never {
  const { response, request, config } = error
  // The error itself carries the request with its token: it is never logged whole.
  console.warn('request failed:', error.code ?? error.name, response?.status ?? 'no answer')

  if (config && config.headers.Authorization !== authorization()) {
    // Left over from a session before this one: it must not end or disturb the new one.
  } else if (response && endsSession(response.data)) {
    // Of the many answers that may say so, some come when the user has left.
    if (config!.sentAt! > sessionEnd) void endSession()
  } else if (config?.silent) {
    // Its sender knows more.
  } else if (response) {
    toast(textIfAny(`network.${response.status}`) ?? t('network.timeout'))
  } else if (request) {
    if (onlineStatus()) leaveWith(t('network.connectErr'))
  } else {
    leaveWith(t('network.requestErr'))
  }
  throw error
}

/** Says what is wrong and leads to the login screen, unless the user would lose something by it. */
function leaveWith(text: string): void {
  void alert(text)
  if (!hasUnfinishedWork()) toLogin()
}

/** When the last session was over; while the user is led out of it, no answer counts. */
let sessionEnd = 0

async function endSession(): Promise<void> {
  sessionEnd = Infinity
  await alert(t('network.loginTimeout'))
  await authLogout().catch(() => {})
  deviceStore.remove('userInfo')
  sessionEnd = Date.now()
  await toLogin()
}
