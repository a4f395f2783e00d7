/*
 * Starts the sample server once in this process and checks it over real HTTP: cross-origin
 * headers, logins, paging, the decision of a task, uploads and simulated faults. The tests share
 * one server, the token of the first account and the server's records, so a change made by one
 * test is still there for the next. Most requests go through one helper that adds the token and
 * unpacks the JSON answer, and the faults are reset after each test.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { accounts } from './accounts'
import type { Row } from './kit'
import { startServer, type RunningServer } from './server'
import { simulateFaults } from './trouble'

let server: RunningServer
let token = ''

beforeAll(async () => {
  // The login itself goes out with the empty token, which works because its path is among the
  // calls open to everyone.
  server = await startServer()
  const { username, password } = accounts[0]!
  token = (await call('/auth/api/loginEnhanced', { username, password })).data.token
})
// The server runs in the same process, so the faults of one test would otherwise also hit the
// requests of the next.
afterEach(() => simulateFaults([]))
// The server is undefined if its start failed; the optional call keeps that first error from being
// followed by a second.
afterAll(() => server?.stop())

/**
 * A body makes the call a POST, its absence a GET. The default token is read at the time of each
 * call, so calls after the login carry the new one. The result is the JSON answer with the HTTP
 * status beside it.
 */
async function call(path: string, body?: object, authorization = token) {
  const response = await fetch(`${server.url}pb/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  })
  return { status: response.status, ...(await response.json()) }
}

test('an application on another host can call the server', async () => {
  const headers = { origin: 'https://mobile.example.com' }
  const allowed = {
    'access-control-allow-origin': headers.origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-headers': expect.stringContaining('authorization'),
  }
  // The method is part of the compared value, so that a failure shows which of the two went wrong.
  for (const method of ['OPTIONS', 'GET']) {
    const response = await fetch(`${server.url}pb/system/query/getCompany`, { method, headers })
    expect([method, response.ok, Object.fromEntries(response.headers)]).toEqual([method, true, expect.objectContaining(allowed)])
  }
})

const reports = '/operationVoyageEndInfo'
const page = async (query = ''): Promise<{ records: Row[]; total: number }> =>
  (await call(`${reports}/query/getPageByCondition?${query}`)).data

test('calls need a login, and unknown paths are logged', async () => {
  const log = vi.spyOn(console, 'warn').mockReturnValue()
  expect(await call('/staff/query/getCurrentUserInfo', undefined, 'stale')).toMatchObject({ status: 401, code: 401 })
  // Doubled slashes have to lead to the same call, here one that needs no login.
  expect(await call('//system/query//getCompany', undefined, '')).toMatchObject({ status: 200, code: '200' })
  expect(await call('/nobody/query/knowsThis')).toMatchObject({ status: 404 })
  expect(log.mock.calls.flat().join(' ')).toContain('/nobody/query/knowsThis')
})

test('the pages of a list contain each row once, and the query filters them', async () => {
  const { total, records } = await page('pageSize=10&currentPage=1')
  const rows = [...records]
  // Stops as soon as the number of rows reaches the total. With a row delivered twice, fewer
  // distinct ids than the total remain, and the next check fails.
  for (let next = 2; rows.length < total; next++) rows.push(...(await page(`pageSize=10&currentPage=${next}`)).records)
  expect(new Set(rows.map(({ id }) => id)).size).toBe(total)
  expect((await page(`pageSize=10&currentPage=99`)).records).toEqual([])

  const { vesselId, formDate } = rows[3]!
  // The expected rows keep the order of the list, so the comparison also covers the sorting. Empty
  // parameters, such as the status below, must not narrow anything.
  const matching = rows.filter((row) => row.vesselId === vesselId && String(row.formDate) >= String(formDate))
  const narrowed = await page(`pageSize=99&vesselId=${vesselId}&status=&formDateStart=${formDate} 00:00&formDateEnd=`)
  expect(narrowed.records).toEqual(matching)
})

test('a decided task is removed from the queue and added to the history', async () => {
  const waiting = await page('queryType=1')
  const { id, taskId, workflowId } = waiting.records[0]!
  const decision = { taskId, approved: false, needReapply: true, auditMind: '请补充附件' }
  expect(await call('/workflow/api/handle', decision)).toMatchObject({ code: '200' })

  expect((await page('queryType=1')).total).toBe(waiting.total - 1)
  expect((await call(`${reports}/findInfoById?id=${id}`)).data).not.toHaveProperty('taskId')
  const steps = await call(`/workflowHistory/query/taskHistories?workflowId=${workflowId}&businessKey=${id}`)
  expect(steps.data[0]).toMatchObject({ approved: false, auditMind: '请补充附件' })
  const operations = await call(`/billOperateHis/query/commonBillOperateHis?id=${id}`)
  expect(operations.data[0]).toMatchObject({ approveResult: 0, verifyRemark: '请补充附件' })
  // The task has left the queue, so deciding it again must be refused in the answer's code.
  expect((await call('/workflow/api/handle', decision)).code).not.toBe('200')
})

test('an uploaded file can be downloaded unchanged', async () => {
  const form = new FormData()
  // Bytes that show any treatment as text: 13 and 10 are a line break that could be converted, and
  // 255 doesn't occur in valid UTF-8.
  form.set('fileName', new File([new Uint8Array([0, 13, 10, 255])], '靠泊.bin'))
  const headers = { authorization: token }
  // Fetched directly, because the helper would declare JSON. Without a content type of its own,
  // fetch adds the multipart one with its boundary.
  const upload = await fetch(`${server.url}pb/appendix/api/uploadFiles`, { method: 'POST', headers, body: form })
  const { data } = await upload.json()
  expect(data).toMatchObject({ appendixName: '靠泊.bin' })
  const [id] = (await call('/appendix/api/saveFiles', { newAppendixs: [data] })).data
  // The saved file has two addresses: by its id through an API call, and by its path below the
  // files root.
  for (const path of [`pb/appendix/api/singleDownLoadFile?appendixId=${id}`, `files/${data.appendixPath}`]) {
    const file = await fetch(server.url + path, { headers })
    expect([...new Uint8Array(await file.arrayBuffer())]).toEqual([0, 13, 10, 255])
  }
})

test('a simulated fault affects only its path', async () => {
  simulateFaults([{ path: reports, response: 'withoutLists' }, { path: 'getCompany', status: 502 }])
  expect(await page()).toEqual({ total: expect.any(Number) })
  expect((await call('/system/query/getCompany')).status).toBe(502)
  expect((await call('/staff/query/getCurrentUserInfo')).status).toBe(200)
})
