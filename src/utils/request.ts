import axios, { AxiosError, type AxiosProgressEvent, type InternalAxiosRequestConfig } from 'axios'
import { t, textIfAny } from '@/lang'
import { deviceStore } from './deviceStore'
import { alert, toast } from './dialogs'
import { readAuthToken, startPageSession, wasEndedElsewhere } from './pageSession'
import { onlineStatus } from './session'
import { endPageSession, endSession, endStoredSession, sessionSignal } from './sessionEnd'
import { settings } from './settings'
import { hasUnfinishedWork, startWork } from './unfinished'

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
  responseType?: 'json' | 'blob'
  /** The answer's data is a list in which each place has a meaning: an empty one stays. */
  keepNullItems?: boolean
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
    /** Aborted once the session is over in which it was sent. */
    session?: AbortSignal
  }
}

/** Numbers: the same code as a text refuses the one request. */
const sessionEndCodes: unknown[] = [-1022, 403, 401]

export const endsSession = (answer?: ApiResponse): boolean => sessionEndCodes.includes(answer?.code)

/** Begins a session. Any other one ends, in this page and in all others. */
export function saveAuthToken(token: string): void {
  endStoredSession()
  endPageSession()
  startPageSession(token)
}

let toLogin: () => unknown = () => {}

/** Tells the client how to reach the login screen. */
export function connectRequests(leadToLogin: () => unknown): void {
  toLogin = leadToLogin
}

/** So the server names most lists that its records hold. */
const listNames = /(list[ab]?|details?|infos|chi(ld|rld)ren)$/i

/**
 * Leaves out what means nothing: the null that stands for an empty row of the server's database, and a number in place
 * of a list. A list of plain values stays.
 */
function meaningful(name: string, value: unknown): unknown {
  if (typeof value === 'number' && listNames.test(name)) return undefined
  return Array.isArray(value) && value.every((row) => typeof row === 'object') ? value.filter(Boolean) : value
}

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

function prepareRequest(config: InternalAxiosRequestConfig): InternalAxiosRequestConfig {
  config.url += `${config.url!.includes('?') ? '&' : '?'}time=${Date.now()}`
  config.headers.set('Authorization', readAuthToken() ?? '')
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
    const session = sessionSignal()
    if (wasEndedElsewhere()) {
      // The caller covers the screen right after this call. The end of the session has to come later to uncover it.
      await Promise.resolve()
      void leaveEndedSession()
      return new Promise(() => {})
    }
    const isWrite = (request.method === 'post' || request.changes) && !request.transfer
    const sending = client.request<Answer>({
      method: request.method,
      url: request.path,
      params: request.query,
      data: request.body,
      responseType: request.responseType ?? 'json',
      parseReviver: request.keepNullItems
        ? (key, value) => (key === 'data' ? value : meaningful(key, value))
        : meaningful,
      silent: request.changes || request.transfer,
      session,
      // What was to be read or transferred leaves the line to the next user; what was decided stays decided.
      signal: isWrite ? undefined : session,
      timeout: request.transfer ? 0 : undefined,
      onUploadProgress: request.onUpload,
      onDownloadProgress: request.onDownload,
    })
    try {
      return (await (isWrite || request.transfer ? sending.finally(startWork()) : sending)).data
    } finally {
      // Nobody waits for it any more: what would follow is not for the next user, neither to see nor to send.
      if (isOver(session)) await new Promise(() => {})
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
  if (config?.session && isOver(config.session)) throw error
  // The error itself carries the request with its token: it is never logged whole.
  console.warn('request failed:', error.code ?? error.name, response?.status ?? 'no answer')

  if (response && endsSession(response.data)) {
    void leaveSession()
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

let isLeaving = false

/** Many answers may say that the session is over; it is told once. */
async function leaveSession(): Promise<void> {
  if (isLeaving) return
  isLeaving = true
  const session = sessionSignal()
  await alert(t('network.loginTimeout'))
  isLeaving = false
  // If another page has ended the session meanwhile, this page is at the login screen already.
  if (isOver(session)) return
  void authLogout().catch(() => {})
  endSession()
  await toLogin()
}

/**
 * If another page has ended the session of this one, it ends here too, at once, and the user reads why. Tells whether
 * that is so; then the login screen has to follow.
 */
export async function forgetEndedSession(): Promise<boolean> {
  if (!wasEndedElsewhere()) return false
  endPageSession()
  void alert(t('network.endedElsewhere'))
  // The other page may have remembered another login, which the login screen will show.
  deviceStore.forgetSecrets()
  await deviceStore.open()
  return true
}

/** Leaves for the login screen if another page has ended the session of this one. */
export const leaveEndedSession = async (): Promise<unknown> => (await forgetEndedSession()) && toLogin()

/** Whether a session is over, also if another page has ended it and this one hasn't noticed yet. */
function isOver(session: AbortSignal): boolean {
  void leaveEndedSession()
  return session.aborted
}
