import axios, { AxiosError, type AxiosProgressEvent, type InternalAxiosRequestConfig } from 'axios'
import { t, textIfAny } from '@/lang'
import { deviceStore } from './deviceStore'
import { alert, toast } from './dialogs'
import { readAuthToken, startPageSession, wasEndedElsewhere } from './pageSession'
import { onlineStatus } from './session'
import { endPageSession, endSession, endStoredSession, sessionSignal } from './sessionEnd'
import { settings } from './settings'
import { hasUnfinishedWork, startWork } from './unfinished'

/** The body of every response, except for files. */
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
  /** An object is sent as JSON, a string as a form, FormData as a multipart form. */
  body?: object | string
  responseType?: 'json' | 'blob'
  /** Keeps null items in the array `data`, because each index has its own meaning. */
  keepNullItems?: boolean
  /** The request changes data on the server. The caller shows errors. */
  changes?: boolean
  /** The request is part of a file transfer: it has no time limit, and the caller shows errors. */
  transfer?: boolean
  /** Ends a file transfer early. The caller also has to abort it at the end of the session. */
  signal?: AbortSignal
  onUpload?: (event: AxiosProgressEvent) => void
  onDownload?: (event: AxiosProgressEvent) => void
}

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The caller shows errors. */
    silent?: boolean
    /** Aborted at the end of the session in which the request was sent. */
    session?: AbortSignal
  }
}

/** The server sends these codes as numbers. The same code as a string is an error of one request only. */
const sessionEndCodes: unknown[] = [-1022, 403, 401]

export const endsSession = (response?: ApiResponse): boolean => sessionEndCodes.includes(response?.code)

/** Starts a session. This ends any other session, also in other pages. */
export function saveAuthToken(token: string): void {
  endStoredSession()
  endPageSession()
  startPageSession(token)
}

let toLogin: () => unknown = () => {}

/** Sets the function that opens the login screen, because this module can't import the router. */
export function onLoginRequired(openLogin: () => unknown): void {
  toLogin = openLogin
}

/** Matches the names that the server gives to most lists in its records. */
const listNames = /(list[ab]?|details?|infos|chi(ld|rld)ren)$/i

/**
 * Cleans the server's lists while JSON is parsed. It removes null rows from lists of records, and ignores a number
 * that the server sends instead of a list.
 */
function cleanLists(name: string, value: unknown): unknown {
  if (typeof value === 'number' && listNames.test(name)) return undefined
  return Array.isArray(value) && value.every((row) => typeof row === 'object') ? value.filter(Boolean) : value
}

const client = axios.create({
  baseURL: settings.serverBaseUrl,
  withCredentials: true,
  timeout: 60_000,
  headers: { 'X-Requested-With': 'XMLHttpRequest' },
  // The token is sent in a header. Without this, axios would look for one in the cookies before each request.
  xsrfCookieName: '',
  // Fail if the response isn't valid JSON, such as a proxy's HTML page. By default, axios would return its text as if
  // the request had succeeded.
  transitional: { silentJSONParsing: false },
})

function prepareRequest(config: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  config.url += `${config.url!.includes('?') ? '&' : '?'}time=${Date.now()}`
  config.headers.set('Authorization', readAuthToken() ?? '')
  return config
}

// By default, axios runs interceptors in a promise. The requests of a new screen would then start after its first
// render.
client.interceptors.request.use(prepareRequest, null, { synchronous: true })

client.interceptors.response.use(function checkResponseCode(response) {
  const code = response.data?.code
  if (code && code !== '200') throw response.data
  return response
}, handleHttpError)

export const apiClient = {
  /** Returns the whole response body. Fails with the body if its code is an error, else with the error from axios. */
  async send<Body = ApiResponse>(request: ApiRequest): Promise<Body> {
    const session = sessionSignal()
    if (wasEndedElsewhere()) {
      // Callers show an overlay right after this call. Wait for it, because the end of the session removes all
      // overlays.
      await Promise.resolve()
      void leaveIfEndedElsewhere()
      return new Promise(() => {})
    }
    const isWrite = (request.method === 'post' || request.changes) && !request.transfer
    const response = client.request<Body>({
      method: request.method,
      url: request.path,
      params: request.query,
      data: request.body,
      responseType: request.responseType ?? 'json',
      parseReviver: request.keepNullItems
        ? (key, value) => (key === 'data' ? value : cleanLists(key, value))
        : cleanLists,
      silent: request.changes || request.transfer,
      session,
      // The end of the session aborts reads and file transfers. Writes are not aborted: what the user has submitted
      // must still reach the server.
      signal: isWrite ? undefined : (request.signal ?? session),
      timeout: request.transfer ? 0 : undefined,
      onUploadProgress: request.onUpload,
      onDownloadProgress: request.onDownload,
    })
    try {
      return (await (isWrite || request.transfer ? response.finally(startWork()) : response)).data
    } finally {
      void leaveIfEndedElsewhere()
      // If the session has ended, never settle. Otherwise the caller could show or send something in the next user's
      // session.
      if (session.aborted) await new Promise(() => {})
    }
  },
}

export const get = <Data>(path: string, query?: object): Promise<ApiResponse<Data>> =>
  apiClient.send({ method: 'get', path, query })

export const post = <Data>(path: string, body?: object | string): Promise<ApiResponse<Data>> =>
  apiClient.send({ method: 'post', path, body })

export const authLogout = () => post('/auth/api/logout')

function handleHttpError(error: AxiosError<ApiResponse>): never {
  const { response, request, config } = error
  void leaveIfEndedElsewhere()
  if (config?.session?.aborted) throw error
  // Never log the whole error: it contains the request with its token.
  console.warn('request failed:', error.code ?? error.name, response?.status ?? 'no answer')

  if (response && endsSession(response.data)) {
    void leaveExpiredSession()
  } else if (config?.silent) {
    // The caller shows its own error message.
  } else if (response) {
    toast(textIfAny(`network.${response.status}`) ?? t('network.timeout'))
  } else if (request) {
    if (onlineStatus()) alertAndLeave(t('network.connectErr'))
  } else {
    alertAndLeave(t('network.requestErr'))
  }
  throw error
}

/** Shows an error and opens the login screen, unless the user would lose unfinished work. */
function alertAndLeave(text: string): void {
  void alert(text)
  if (!hasUnfinishedWork()) toLogin()
}

let isLeaving = false

/** For a session that the server has ended. Several responses may report this, but the user sees one message. */
async function leaveExpiredSession(): Promise<void> {
  if (isLeaving) return
  isLeaving = true
  const session = sessionSignal()
  await alert(t('network.loginTimeout'))
  isLeaving = false
  // Meanwhile, another page may have ended the session.
  void leaveIfEndedElsewhere()
  if (session.aborted) return
  void authLogout().catch(() => {})
  endSession()
  await toLogin()
}

/**
 * If another page has ended this page's session, ends it here too and shows why. Returns whether that was the case.
 * The caller then has to open the login screen.
 */
export async function endIfEndedElsewhere(): Promise<boolean> {
  if (!wasEndedElsewhere()) return false
  // Show the reason before `endPageSession`, which may open further alerts.
  void alert(t('network.endedElsewhere'))
  endPageSession()
  // The other page may have stored another login, which the login screen shows.
  deviceStore.forgetSecrets()
  await deviceStore.open()
  return true
}

/** If another page has ended this page's session, aborts its signal at once, then opens the login screen. */
export const leaveIfEndedElsewhere = async (): Promise<unknown> => (await endIfEndedElsewhere()) && toLogin()
