import type { Card } from '@/shared/cells/card'
import type { Line } from '@/shared/cells/lines'

/** The card of an item that was repaired without a yard, with further lines. */
export const workDone = (...more: Line[]): Card => ({
  title: ['shipRepairManagement.projectItem', 'projectName'],
  lines: [
    ['shipRepairManagement.instructionsSpecifications', 'specification'],
    [
      ['shipRepairManagement.engineeringCategory', 'projectType'],
      ['cg.sparePurchase.measurementUnit', 'unitValue'],
    ],
    [
      ['shipRepairManagement.quantity', 'repairNum'],
      ['shipRepairManagement.acceptance.finishDate', 'finishRepairDate'],
    ],
    ...more,
    ['cg.sparePurchase.remark', 'remark'],
  ],
})
