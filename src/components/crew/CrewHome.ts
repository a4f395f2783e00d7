/*
 * Describes the crew menu: which screen each cell opens and which permission keys belong to it.
 */
import { menu } from '@/shared/menus/menu'
import { AssessMenu } from './interviews/AssessMenu'

/**
 * AssessMenu.keys is read while this module loads, so AssessMenu must not import this module in
 * turn. The key in alsoFor belongs to none of the cells, so it has to be named separately.
 */
export const CrewHome = menu({
  title: 'funs.funCYGL',
  alsoFor: 'HumanStatisticsChart-Review',
  cells: [
    {
      title: 'crewManage.title.crewBase',
      opens: 'CrewList',
      key: [
        'Crew-Review',
        'BasicInfo-Review',
        'CertificateManagement-Review',
        'ServiceHistory-Review',
        'FamilyInfo-Review',
        'InterviewManagement-Review',
        'Dispatch-Review',
        'ChangeShifts-Review',
        'BankAccount-Review',
        'BlackList-Review',
        'Attachment-Review',
      ],
      icon: 'crew',
    },
    { title: 'crewManage.title.shipCrew', opens: 'ShipcrewList', key: 'CrewOnShip-Review', icon: 'ship' },
    { title: 'route.interviewManagement', opens: 'AssessMenu', key: AssessMenu.keys, icon: 'forms' },
    { title: 'crewManage.title.training', opens: 'TrainingMenu', icon: 'book' },
    { title: 'crewManage.title.certManage', opens: 'CrewCertList', key: 'CertificateManagement-Review', icon: 'certificate' },
  ],
})
