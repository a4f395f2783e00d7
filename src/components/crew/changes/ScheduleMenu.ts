/*
 * Offers two entries, which open crew change plans and change records by screen name.
 */
import { menu } from '@/shared/menus/menu'

export const ScheduleMenu = menu({
  title: 'crewManage.title.allocationManage',
  cells: [
    { title: 'crewManage.allocate.plan', opens: 'ScheduleList' },
    { title: 'crewManage.changeShifts.records', opens: 'ChangeShifts' },
  ],
})
