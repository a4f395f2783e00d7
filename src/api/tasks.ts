import type { PageResult } from '@/utils/request'
import { listOf, reads, writes } from './call'

/** A task of the user, or a message to the user. */
export interface TaskMessage {
  id: string | number
  /** The business area, such as "SPAREPART". */
  businessType: string
  /** The kind of item within its area, such as "SPAREPART-IN-STORE". */
  businessCode: string
  /** The id of the record that the item is about. */
  businessId: string | number
  messageTitle?: string
  messageTitleEn?: string
  messageContent?: string
  createDate?: string
  /** Only messages have the next two fields. */
  showTime?: string
  messageStatus?: string
}

/** The number of items in a business area. */
export interface TaskTypeCount {
  businessType: string
  businessTypeName: string
  businessTypeNameEn: string
  amount?: number
}

export const todoTaskGetCounts = reads<TaskTypeCount[]>('/todoTask/query/getCounts')
export const remindTaskGetCounts = reads<TaskTypeCount[]>('/remindTask/query/getCounts')
export const overdueTaskGetCounts = reads<TaskTypeCount[]>('/overdueTask/query/getCounts')
export const messageGetCounts = reads<TaskTypeCount[]>('/message/query/getCounts')

export const todoTaskGetPage = reads<PageResult<TaskMessage>>('/todoTask/query/getPage')
export const remindTaskGetPage = reads<PageResult<TaskMessage>>('/remindTask/query/getPage')
export const overdueTaskGetPage = reads<PageResult<TaskMessage>>('/overdueTask/query/getPage')
export const messageGetPage = reads<PageResult<TaskMessage>>('/message/query/getPage')

export const messageMarkViewed = writes('/message/api/markViewed')

/** The server requires every field, also the empty ones. */
export const pageQuery = (currentPage: number, { businessType = '', pageSize = '10' } = {}) => ({
  businessType,
  createDateStart: '',
  createDateEnd: '',
  compId: '',
  pageSize,
  currentPage,
})

/** The sum of all areas. */
export const totalOf = (counts: TaskTypeCount[] | undefined): number =>
  listOf(counts).reduce((total, { amount }) => total + (Math.trunc(Number(amount)) || 0), 0)
