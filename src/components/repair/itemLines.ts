/*
 * Defines the label and field of each cell for a repair item once, so that screens can combine
 * them freely or take the ready-made set of lines.
 */
import { fileLink } from '@/shared/cells/fileLink'
import { beside, type Cell, type Line } from '@/shared/cells/lines'

// The cells for the items of a repair

export const itemName: Cell = ['shipRepairManagement.projectItem', 'project']
export const instructions: Cell = ['shipRepairManagement.instructionsSpecifications', 'repairSpecifications']
export const category: Cell = ['shipRepairManagement.engineeringCategory', 'projectType']
export const unit: Cell = ['cg.sparePurchase.measurementUnit', 'unit']
export const quantity: Cell = ['shipRepairManagement.quantity', 'quantity']
/**
 * Unlike its neighbours, this is no pair of label and field but the result of fileLink, which gets
 * the name of the flag field.
 */
export const files = fileLink('cg.oilPurchase.appendix', 'appendixFlag')
export const itemRemark: Cell = ['cg.sparePurchase.remark', 'itemRemark']

/** For items that aren't grouped by category. */
export const singleItem: Line[] = [instructions, beside(category, unit), beside(quantity, files)]
