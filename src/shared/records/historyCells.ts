import { t } from '@/lang'
import type { Cell, Cells } from '@/shared/cells/lines'
import { asSent, named, type Value } from '@/shared/cells/values'

export const person: Value = ({ auditPosition, auditName }) => [auditPosition, auditName].filter(Boolean).join(' ')

/** Some servers tell the result as a number, others as a truth value. */
const resultOf = named('auditStatus', {
  0: 'common.noQpprove',
  false: 'common.noQpprove',
  1: 'common.approve',
  true: 'common.approve',
})

const outcome: Cell = ['common.status', (entry) => `${entry.dealMsg ?? ''} ${resultOf(entry) ?? ''}`.trim()]
const reason: Cell = ['common.reason', 'auditOpinion']
const operator: Cell = ['zs.common.operator', person]
const date: Cell = ['wb.plan.operateDate', asSent('auditDate')]

const operation =
  (...byWhomAndWhen: Cell[]): Cells =>
  ({ auditOpinion }) => [outcome, ...(auditOpinion ? [reason] : []), ...byWhomAndWhen]

const opinion: Cell = [
  { label: ({ auditStatus }) => t(auditStatus === true ? 'cg.applydetails.auditOpinion' : 'cg.applydetails.returnReason') },
  asSent('auditOpinion'),
]

/** What stands there of each step of an approval, and of what was done to a record. */
export const historyCells: { audit: Cells; operations: Cells } = {
  audit: [
    opinion,
    ['shipRepairManagement.requisition.checkPerson', person],
    ['shipRepairManagement.requisition.checkDate', asSent('auditDate')],
  ],
  operations: operation(operator, date),
}

export const operationsWithDateFirst = operation(date, operator)
