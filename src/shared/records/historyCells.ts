/*
 * Turns history entries into labelled cells that tell what happened, who did it and when. Approval
 * steps have a fixed list of cells, while the cells of an operation are chosen for each entry.
 * Both take the person's text from the same function.
 */
import { t } from '@/lang'
import type { Cell, Cells } from '@/shared/cells/lines'
import { raw, enumText, type Value } from '@/shared/cells/values'
import { isReturned } from './histories'

/**
 * Missing parts leave no stray space: 'Master' and 'Li' give 'Master Li', and a name alone gives
 * 'Li'.
 */
export const person: Value = ({ auditPosition, auditName }) => [auditPosition, auditName].filter(Boolean).join(' ')

/** Some calls return the result as a number, others as a boolean. */
const resultOf = enumText('auditStatus', {
  0: 'common.noQpprove',
  false: 'common.noQpprove',
  1: 'common.approve',
  true: 'common.approve',
})

/**
 * Either half may be missing, and trim removes the space left over, so an entry with neither gives
 * ''.
 */
const outcome: Cell = ['common.status', (entry) => `${entry.dealMsg ?? ''} ${resultOf(entry) ?? ''}`.trim()]
const reason: Cell = ['common.reason', 'auditOpinion']
const operator: Cell = ['zs.common.operator', person]
const date: Cell = ['wb.plan.operateDate', raw('auditDate')]

/**
 * The reason has a cell only if the entry has an opinion. The caller's cells follow in the order
 * given.
 */
const operation =
  (...operatorAndDate: Cell[]): Cells =>
  ({ auditOpinion }) => [outcome, ...(auditOpinion ? [reason] : []), ...operatorAndDate]

const opinion: Cell = [
  { label: ({ auditStatus }) => t(isReturned(auditStatus) ? 'cg.applydetails.returnReason' : 'cg.applydetails.auditOpinion') },
  raw('auditOpinion'),
]

/** The cells of an approval step, and of an entry in the operation history. */
export const historyCells: { audit: Cells; operations: Cells } = {
  audit: [
    opinion,
    ['shipRepairManagement.requisition.checkPerson', person],
    ['shipRepairManagement.requisition.checkDate', raw('auditDate')],
  ],
  operations: operation(operator, date),
}

export const operationsWithDateFirst = operation(date, operator)
