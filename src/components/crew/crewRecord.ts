import { localized } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import type { Cell, Cells } from '@/shared/cells/lines'
import { basicsTab, type RecordTab, type Section } from '@/shared/records/sections'

/** The approval's status at the bottom of a card. */
export const approvalCell: Cell = ['crewManage.common.status', approvalState('status', localized)]

/** The first tab of a record without a status. */
export const crewBasicsTab = (cells: Cells, after: Section[] = []): RecordTab =>
  basicsTab(cells, { title: 'crewManage.common.basicInfo', status: false, after })
