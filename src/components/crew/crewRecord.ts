import { approvalState } from '@/shared/cells/approvalState'
import type { Cell, Cells } from '@/shared/cells/lines'
import { localizedStrict } from '@/shared/cells/values'
import { basics, type RecordTab, type Section } from '@/shared/records/sections'

/** At the foot of a card: how far the approval is. */
export const approvalCell: Cell = ['crewManage.common.status', approvalState('status', localizedStrict)]

/** The first tab of a record that has no status of its own. */
export const crewBasics = (cells: Cells, after: Section[] = []): RecordTab =>
  basics(cells, { title: 'crewManage.common.basicInfo', status: false, after })
