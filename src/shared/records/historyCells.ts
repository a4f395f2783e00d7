import { t } from '@/lang'
import type { Cell, Cells } from '@/shared/cells/lines'
import { raw, enumText, type Value } from '@/shared/cells/values'

export const person: Value = ({ auditPosition, auditName }) => [auditPosition, auditName].filter(Boolean).join(' ')

/** Some servers tell the result as a number, others as a truth value. */
const resultOf = enumText('auditStatus', {
  0: 'common.noQpprove',
  false: 'common.noQpprove',
  1: 'common.approve',
  true: 'common.approve',
})

const outcome: Cell = ['common.status', (entry) => `${entry.dealMsg ?? ''} ${resultOf(entry) ?? ''}`.trim()]
const reason: Cell = ['common.reason', 'auditOpinion']
const operator: Cell = ['zs.common.operator', person]
const date: Cell = ['wb.plan.operateDate', raw('auditDate')]

const operation =
  (...byWhomAndWhen: Cell[]): Cells =>
  ({ auditOpinion }) => [outcome, ...(auditOpinion ? [reason] : []), ...byWhomAndWhen]

const opinion: Cell = [
  { label: ({ auditStatus }) => t(auditStatus === true ? 'cg.applydetails.auditOpinion' : 'cg.applydetails.returnReason') },
  raw('auditOpinion'),
]

/** What stands there of each step of an approval, and of what was done to a record. */
export const historyCells: { audit: Cells; operations: Cells } = {
  audit: [
    opinion,
    ['shipRepairManagement.requisition.checkPerson', person],
    ['shipRepairManagement.requisition.checkDate', raw('auditDate')],
  ],
  operations: operation(operator, date),
}

export const operationsWithDateFirst = operation(date, operator)
