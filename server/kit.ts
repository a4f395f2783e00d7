/**
 * The functions with which an area of the stand-in server defines its calls. The server loads every file in `areas/`:
 *
 *   import { between, daysFromToday, many, oneOf, people, remark, voyage } from '../firm/fleet'
 *   import type { Kit } from '../kit'
 *
 *   export default function ({ resource, read, write }: Kit) {
 *     resource('/operationVoyageEndInfo', {
 *       page: 'query/getPageByCondition',
 *       detail: 'findInfoById',
 *       statuses: 'status',
 *       rows: many(34, (index) => ({ ...voyage(index), turnover: between(100, 900), formDate: daysFromToday(-index) })),
 *     })
 *     read('/system/query/getCompany', () => 'Corvana')
 *     write('/notice/api/receive', ({ body }) => receive(body.id))
 *   }
 *
 * Each row gets an id, attachments and an approval: some rows wait for the user, some are to be tracked, some are
 * approved. Lists have paging, counts and filters. An unknown filter causes an error; see `pages.ts`.
 */
import type { Account } from './accounts'
import { people, timeFromNow } from './firm/fleet'
import { pageOf, type Filters } from './pages'

export type Row = Record<string, unknown>

export interface Call {
  query: Record<string, string>
  // The type depends on the call.
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  body: any
  account: Account
  /** The root URL of files. */
  filesUrl: string
}

export type Handler = (call: Call) => unknown

/** The response of a service outside the firm's server: an image, a file or JSON. */
export interface Asset {
  content: string | Buffer
  type: string
}

/** Handles all paths below a root. Returns undefined for unknown paths. */
export type Service = (request: Pick<Call, 'query' | 'body'> & { path: string }) => Asset | undefined

/** Fails a call. The response has this code instead of "200". */
export class ApiError extends Error {
  constructor(readonly code: string) {
    super(code)
  }
}

export interface Resource extends Filters {
  rows: Row[]
  /** The calls for a page of rows, for one row, and for the list of statuses, relative to the resource's path. */
  page?: string
  detail?: string
  /** The parameter in which the call for one row sends the id; by default "id". */
  idParam?: string
  statuses?: string
  /** The field with the date of a row; "formDate" by default. */
  dateField?: string
  /** Convert a row for the list and for the detail call. */
  asRow?: (row: Row) => Row
  asDetail?: (row: Row) => unknown
  /** The rows need no approval. */
  noWorkflow?: boolean
  /** The state of a row's approval. If undefined, the state depends on the index; see `stateCycle`. */
  progress?: (row: Row) => WorkState | undefined
  /** Additional status fields, which only this resource has. */
  ownStatus?: (row: Row) => Row
}

export type WorkState = 'pending' | 'tracked' | 'done' | 'returned'

const states: Record<WorkState, { code: string; name: string; nameEn: string }> = {
  pending: { code: '1', name: '待审核', nameEn: 'Pending approval' },
  tracked: { code: '2', name: '审核中', nameEn: 'Being approved' },
  done: { code: '3', name: '审核通过', nameEn: 'Approved' },
  returned: { code: '4', name: '已退回', nameEn: 'Returned' },
}

/** The rows of a resource get these states in turn. */
const stateCycle: WorkState[] = ['pending', 'tracked', 'pending', 'done', 'done']
const approvers = people.filter(({ role }) => role.endsWith('经理'))

type Person = Record<'name' | 'role', string>

/** The names of the fields that may contain the author of a record. */
const authorFields =
  'preparedBy makeUserName makeUser applUserName applyUser applicantName fillUserName fillUser producerName maker makerUser report shiftsUser'

function authorOf(row: Row): Person | undefined {
  const field = authorFields.split(' ').find((name) => row[name])
  return field ? { name: String(row[field]), role: '' } : undefined
}

/** The age of a record in days; 0 if its date is in the future. */
function ageOf(date: unknown): number {
  const text = String(date ?? '')
  const time = Date.parse(text.length === 10 ? `${text}T10:20` : text.replace(' ', 'T'))
  return time < Date.now() ? (Date.now() - time) / 86_400_000 : 0
}

interface Task extends Pick<Resource, 'ownStatus'> {
  row: Row
  steps: Row[]
  operations: Row[]
}

/** An approval step without a decision. */
const openStep = ({ name, role }: Person): Row => ({
  approved: null,
  endTime: '',
  operatorName: name,
  operatorMajorRoleName: role,
  auditMind: '',
})

export function createKit() {
  const reads = new Map<string, Handler>()
  const writes = new Map<string, Handler>()
  const services = new Map<string, Service>()
  const tasks = new Map<string, Task>()
  const resources = new Map<string, Row[]>()
  let nextId = 1000

  const read = (path: string, handler: Handler) => void reads.set(normalizePath(path), handler)
  const write = (path: string, handler: Handler) => void writes.set(normalizePath(path), handler)
  const service = (root: string, handler: Service) => void services.set(root, handler)

  function resource(path: string, { rows, dateField = 'formDate', progress, ownStatus, asRow = (row) => row, ...calls }: Resource): Row[] {
    const allRows = rows.map((row, index) => {
      if (calls.noWorkflow) return withId(row)
      const task = { row: withId(row), steps: [], operations: [], ownStatus }
      return startWorkflow(task, index, progress?.(row) ?? stateCycle[index % stateCycle.length]!, ageOf(row[dateField]))
    })
    if (calls.page) {
      read(`${path}/${calls.page}`, ({ query, account }) => {
        const { records, total } = pageOf(visibleTo(account, allRows), query, { dateField, ...calls })
        return { records: records.map(asRow), total }
      })
    }
    if (calls.detail) {
      read(`${path}/${calls.detail}`, ({ query }) => {
        const row = allRows.find(({ id }) => String(id) === query[calls.idParam ?? 'id'])
        return row && (calls.asDetail?.(row) ?? row)
      })
    }
    if (calls.statuses) read(`${path}/${calls.statuses}`, statusList)
    resources.set(normalizePath(path), allRows)
    return allRows
  }

  function withId(row: Row): Row {
    const id = String(nextId++)
    // Every fourth row has no attachments.
    const appendixIds = ['', 'F1', 'F1,F2,F3', 'F2,F4'][nextId % 4]
    return { id, appendixIds, ...row }
  }

  function startWorkflow(task: Task, index: number, state: WorkState, age: number): Row {
    const { row } = task
    if (tasks.has(`T${row.id}`)) throw new Error(`Two records that need an approval have the id ${row.id}.`)
    tasks.set(`T${row.id}`, task)
    addHistory(task, undefined, '', authorOf(row) ?? people[index % people.length]!, age)
    const approver = approvers[index % approvers.length]!
    if (state === 'done') addHistory(task, true, '同意', approver, Math.max(0, age - 1))
    if (state === 'tracked') task.steps.unshift(openStep(approver))
    row.workflowId = `W${row.id}`
    setState(state, task)
    if (state === 'pending') row.taskId = `T${row.id}`
    return row
  }

  function setState(state: WorkState, { row, ownStatus }: Task): void {
    Object.assign(row, { state, ...statusFields(state) })
    Object.assign(row, ownStatus?.(row))
  }

  function addHistory(task: Task, approved: boolean | undefined, auditMind: string, person: Person, age = 0) {
    const at = timeFromNow(-age)
    if (approved !== undefined) {
      task.steps.unshift({
        approved,
        endTime: at,
        operatorName: person.name,
        operatorMajorRoleName: person.role,
        auditMind,
      })
    }
    task.operations.unshift({
      approveResult: approved === undefined ? '' : Number(approved),
      operateDate: at,
      operateUser: person.name,
      dealMsg: approved === undefined ? '提交审核' : '审核',
      dealMsgEn: approved === undefined ? 'Submitted for approval' : 'Approval',
      verifyRemark: auditMind,
    })
  }

  /** Approves or returns the record of a task, and adds the decision to its history. */
  function decide(taskId: string, approved: boolean, auditMind: string, account: Account): void {
    const task = tasks.get(taskId)
    if (!task || task.row.taskId !== taskId) throw new ApiError('TASK_GONE')
    delete task.row.taskId
    setState(approved ? 'done' : 'returned', task)
    addHistory(task, approved, auditMind, account.person)
  }

  const rowsOf = (path: string) => resources.get(normalizePath(path))
  const taskOf = (id: string) => tasks.get(`T${id}`)
  /** The approval steps of a record, or all operations on it. Returns undefined if the call sends no id. */
  const historyOf = (id: string | undefined, kind: 'steps' | 'operations') => (id ? (taskOf(id)?.[kind] ?? []) : undefined)
  const rowOfTask = (taskId: string) => tasks.get(taskId)?.row

  return { read, write, service, resource, rowsOf, decide, taskOf, historyOf, rowOfTask, reads, writes, services }
}

export type Kit = ReturnType<typeof createKit>

/** Removes doubled, leading and trailing slashes. */
export const normalizePath = (path: string): string => path.replace(/\/+/g, '/').replace(/^\/|\/$/g, '')

export const statusList = () =>
  (Object.keys(states) as WorkState[]).map((state) => ({ ...statusFields(state), statusCode: states[state].code }))

/** Some status lists have the name of the status in `status`, not its code. */
export const statusNameList = () =>
  statusList().map(({ statusName, statusNameEn, statusFlag }) => ({
    status: statusName,
    statusEn: statusNameEn,
    statusFlag,
  }))

/** The areas of the application read the status from different fields. */
function statusFields(state: WorkState) {
  const { code, name, nameEn } = states[state]
  return {
    status: code,
    statusName: name,
    statusNameEn: nameEn,
    statusFlag: code,
    statusFlagName: name,
    statusFlagNameEn: nameEn,
  }
}

/** Some calls return the lines of a record separately from its other fields. */
export const splitDetails = ({ details, ...info }: Row): Row => ({ info, details, taskId: info.taskId })

/** Accounts on board only see the records of their own ship. */
export const visibleTo = <Item extends { vesselId?: unknown }>({ vesselId }: Account, rows: Item[]): Item[] =>
  vesselId ? rows.filter((row) => !row.vesselId || row.vesselId === vesselId) : rows
