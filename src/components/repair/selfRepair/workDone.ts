import type { Card } from '@/shared/cells/card'
import { beside, type Line } from '@/shared/cells/lines'

/** The card of an item that was repaired without a yard, with further lines. */
export const workDone = (...more: Line[]): Card => ({
  title: ['shipRepairManagement.projectItem', 'projectName'],
  lines: [
    ['shipRepairManagement.instructionsSpecifications', 'specification'],
    beside(
      ['shipRepairManagement.engineeringCategory', 'projectType'],
      ['cg.sparePurchase.measurementUnit', 'unitValue'],
    ),
    beside(
      ['shipRepairManagement.quantity', 'repairNum'],
      ['shipRepairManagement.acceptance.finishDate', 'finishRepairDate'],
    ),
    ...more,
    ['cg.sparePurchase.remark', 'remark'],
  ],
})
