import { expect, test } from 'vitest'
import { valueOf } from '@/shared/cells/values'
import { handling } from './reportDetail'

test.each([
  ['船舶自修', '机务部', '船舶自修; 机务部'],
  ['船舶自修', '', '船舶自修'],
  ['', '机务部', '--'],
])('shows the method "%s" and the department "%s" as "%s"', (processingMethodName, processingMethodDeptName, shown) =>
  expect(valueOf({ processingMethodName, processingMethodDeptName }, handling)).toBe(shown),
)
