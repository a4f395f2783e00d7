/*
 * Runs an HTTP server that plays the backend for the built application. At the start, each area
 * module registers its handlers in one kit, which all requests then share. A request is matched in
 * a fixed order: API calls, the settings script, sample files, the services of the kit, and
 * finally the files of the build. API calls pass through simulated faults, the login and the
 * permission check before their handler runs, and its result is wrapped as JSON unless it is a
 * file.
 */
import { randomBytes } from 'node:crypto'
import { createReadStream, existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname, join, normalize } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { deputyManagerRoleId } from './accounts'
import { readBody } from './body'
import { fileAt } from './files'
import { ApiError, createKit, normalizePath, type Asset, type Handler, type Kit } from './kit'
import { accountOf, endSession } from './sessions'
import { faultFor, withEmptyRows, withoutLists } from './trouble'

const here = fileURLToPath(new URL('.', import.meta.url))
const dist = join(here, '../dist')
const apiRoot = '/pb/'
const filesRoot = '/files/'

/** Calls that need no login. */
const openCalls = [
  'auth/api/loginEnhanced',
  'system/query/getCompany',
  'visitorRegister/api/create',
  'veriCode/api/send',
  'veriCode/api/sendRegisterCode',
  'auth/api/retrievePassword',
]

/** Calls that need a permission. A user without it is logged out. */
const protectedCalls: Record<string, string> = {
  'financeMonthBudget/query/getPageByCondition': 'FinanceMonthBudget-BudgetView',
  'financePaymentApply/query/getPageByCondition': 'FinancePaymentApply-Review',
  'txFileOperationInfo/query/getFileOperationInfoWarnByPage': 'IsmFileWarnLook',
  'txFileOperationInfo/query/selectFileOperationChangeInfoByPage': 'IsmFileFlowLook',
}

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.webmanifest': 'application/manifest+json',
  '.wasm': 'application/wasm',
}

export interface RunningServer {
  /**
   * Ends with a slash, so paths are appended without one.
   */
  url: string
  stop(): Promise<void>
}

/** Serves the built application and the sample data, to this machine only. Port 0 means any free port. */
export async function startServer(port = 0): Promise<RunningServer> {
  const kit = createKit()
  // Sorted, because the order of a directory listing may differ between systems, and the areas are
  // to be registered in the same order everywhere.
  for (const file of readdirSync(join(here, 'areas')).sort()) {
    if (!/\.ts$/.test(file) || file.endsWith('.test.ts')) continue
    // An absolute path has to become a file URL for the import: on Windows, its drive letter would
    // be taken for a URL scheme.
    const area = (await import(pathToFileURL(join(here, 'areas', file)).href)) as { default: (kit: Kit) => void }
    area.default(kit)
  }

  // Made once per start, so that every request for the settings gets the same key.
  const mapKey = randomBytes(16).toString('hex')
  const server = createServer((request, response) => {
    // Nothing awaits the handler, so a rejection has to be caught here; unhandled, it would end
    // the Node process. Even a path with malformed percent encoding arrives here and is answered
    // with 500.
    handleRequest(request, response, kit, mapKey).catch((failure) => {
      console.error(request.method, request.url, failure)
      response.writeHead(500).end()
    })
  })
  await new Promise<void>((resolve, reject) => {
    // A port that is already taken is reported as an event, which this turns into a rejected
    // start.
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })
  // For port 0, the system's choice is known only once the server listens.
  const { port: taken } = server.address() as AddressInfo
  return { url: `http://127.0.0.1:${taken}/`, stop: () => stop(server) }
}

function stop(server: Server): Promise<void> {
  // Closing alone would wait for requests that are still running, such as one held back by a
  // simulated delay.
  server.closeAllConnections()
  return new Promise((resolve) => server.close(() => resolve()))
}

async function handleRequest(request: IncomingMessage, response: ServerResponse, kit: Kit, mapKey: string): Promise<void> {
  // Two leading slashes would make the URL parser take the first segment for a host: '//pb/x'
  // would become the path '/x' on the host 'pb'.
  const url = new URL(request.url!.replace(/^\/+/, '/'), 'http://localhost')
  const path = decodeURIComponent(url.pathname)
  // Set before any branch, so that errors carry these headers too; otherwise a browser would hide
  // them from the application.
  allowOtherHosts(request, response)
  // Browsers send the preflight without the authorization header, so it must be answered before a
  // login is asked for.
  if (request.method === 'OPTIONS') return void response.writeHead(204).end()
  if (path.startsWith(apiRoot)) return handleApiCall(request, response, kit, path.slice(apiRoot.length), url)
  if (path === '/settings.js') return send(response, sampleSettings(mapKey), types['.js'])
  if (path.startsWith(filesRoot)) {
    const file = fileAt(path.slice(filesRoot.length))
    return file ? send(response, file.content, file.type) : notFound(response, `No sample file is at ${path}`)
  }
  // The first registered root that fits wins, so of two roots with a common beginning the longer
  // one has to be registered first.
  const root = [...kit.services.keys()].find((root) => path.startsWith(root))
  if (root) {
    const query = Object.fromEntries(url.searchParams)
    const asset = kit.services.get(root)!({ path: path.slice(root.length), query, body: await readBody(request) })
    return asset ? send(response, asset.content, asset.type) : notFound(response, `No sample service answers ${path}`)
  }
  const file = join(dist, normalize(path === '/' ? '/index.html' : path))
  // A directory exists too but can't be streamed, hence the check for a file.
  if (!file.startsWith(dist) || !existsSync(file) || !statSync(file).isFile()) return notFound(response, `The build has no ${path}`)
  response.writeHead(200, { 'content-type': types[extname(file)] ?? 'application/octet-stream' })
  createReadStream(file).pipe(response)
}

/** Sends CORS headers, to try an application that is served from another host. */
function allowOtherHosts({ headers: { origin } }: IncomingMessage, response: ServerResponse): void {
  if (!origin) return
  // Repeats the caller's origin, because browsers refuse the wildcard for requests with
  // credentials.
  response.setHeader('access-control-allow-origin', origin)
  response.setHeader('access-control-allow-credentials', 'true')
  response.setHeader('access-control-allow-headers', 'authorization, content-type, x-requested-with')
}

async function handleApiCall(
  request: IncomingMessage,
  response: ServerResponse,
  kit: Kit,
  path: string,
  url: URL,
): Promise<void> {
  // The tables and lists below are looked up by the normalized path, while faults are matched
  // against the path as it was called.
  const key = normalizePath(path)
  const fault = faultFor(path)
  // A delay doesn't end the call: it can be combined with any of the other faults below.
  if (fault?.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay))
  // Cuts the connection without an answer, so the client sees a network error instead of a status.
  if (fault?.response === 'none') return void request.socket.destroy()
  if (fault?.status) return sendJson(response, { message: 'trouble' }, fault.status)

  const token = request.headers.authorization
  const account = accountOf(token)
  // From here on, the account may be missing, but only for the open calls.
  if (!account && !openCalls.includes(key)) return sendJson(response, { code: 401, message: 'login first' }, 401)

  const permission = protectedCalls[key]
  // The account can be relied on only as long as no protected call is also listed as an open one.
  if (permission && !account!.keys.includes(permission)) return sendJson(response, { code: 403, message: 'no permission' }, 403)

  // Every method other than POST counts as reading.
  const handler: Handler | undefined = (request.method === 'POST' ? kit.writes : kit.reads).get(key)
  if (!handler) return notFound(response, `No file in server/areas answers ${request.method} ${path}`)
  // Built from the host that the client used, so that links to files lead back to the same
  // address.
  const filesUrl = `http://${request.headers.host}${filesRoot}`
  const query = Object.fromEntries(url.searchParams)
  const body = request.method === 'POST' ? await readBody(request) : {}
  try {
    // JSON leaves out undefined fields, so a handler without a result answers with null to keep
    // the data field present.
    const data = (await handler({ query, body, account: account!, filesUrl })) ?? null
    // Ended only after the handler has succeeded, which still received the account.
    if (key === 'auth/api/logout') endSession(token)
    // Files leave before the faults below, which therefore change only JSON answers.
    if (isFile(data)) return send(response, data.content, data.type)
    // Sent with status 200, so the client can notice it only by the content.
    if (fault?.response === 'garbage') return send(response, '<html>Bad gateway', types['.html'])
    if (fault?.response === 'null') return sendJson(response, { code: '200', data: null })
    if (fault?.response === 'withoutLists') return sendJson(response, { code: '200', data: withoutLists(data) })
    sendJson(response, { code: '200', data: fault?.response === 'emptyRows' ? withEmptyRows(data) : data })
  } catch (failure) {
    // An expected refusal is answered with HTTP status 200 and its own code in the body. Anything
    // else goes on to the catch at the server's start and becomes a 500.
    if (!(failure instanceof ApiError)) throw failure
    sendJson(response, { code: failure.code, message: failure.code })
  }
}

/**
 * Only a buffer marks a file, so a record with a text field called content is still sent as JSON.
 */
const isFile = (data: unknown): data is Asset => Buffer.isBuffer((data as Asset | null)?.content)

function send(response: ServerResponse, content: string | Buffer, type = 'application/octet-stream'): void {
  // Not to be stored, since a settings script kept from an earlier start would hold an outdated
  // key.
  response.writeHead(200, { 'content-type': type, 'cache-control': 'no-store' }).end(content)
}

function sendJson(response: ServerResponse, body: unknown, status = 200): void {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8' }).end(JSON.stringify(body))
}

/** Logs the path, because a missing file or call has probably been forgotten in the sample data. */
function notFound(response: ServerResponse, message: string): void {
  console.warn(message)
  sendJson(response, { code: '404', message }, 404)
}

/** The settings file with the map URLs of this server and a new key for each start. */
function sampleSettings(mapKey: string): string {
  const settings = readFileSync(join(here, '../public/settings.js'), 'utf8')
  // The assignments follow the file's own text, so they run after it and override its values. The
  // script must already have created the settings object and its map. The origin is determined in
  // the browser; only the role id and the key are filled in here.
  return `${settings}
Object.assign(window.velmoraSettings, { deputyManagerRoleId: '${deputyManagerRoleId}' })
Object.assign(window.velmoraSettings.map, {
  baseTilesUrl: location.origin + '/map/base/{s}',
  chartTilesUrl: location.origin + '/map/chart',
  errorTileUrl: location.origin + '/map/chart',
  shipDataUrl: location.origin + '/map/ships',
  shipDataKey: '${mapKey}',
  trackUrl: location.origin + '/map/tracks',
  weatherUrl: location.origin + '/map/weather',
})
`
}
