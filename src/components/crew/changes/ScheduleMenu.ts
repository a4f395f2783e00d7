import { menu } from '@/shared/menus/menu'

export const ScheduleMenu = menu({
  title: 'crewManage.title.allocationManage',
  cells: [
    ['crewManage.allocate.plan', 'ScheduleList'],
    ['crewManage.changeShifts.records', 'ChangeShifts'],
  ],
})
