import { reads, type Call } from '../call'
import { optionList } from '../optionList'

// Most kinds of operations record have these three paths.

export const pages = (resource: string) => reads(`/${resource}/query/getPageByCondition`)
export const oneRecord = (resource: string) => reads(`/${resource}/findInfoById`)
export const statuses = (resource: string) => reads(`/${resource}/status`)

export const statusOptions = (call: Call) => optionList(call, { text: 'statusName', value: 'status' })
