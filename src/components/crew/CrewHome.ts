import { menu } from '@/shared/menus/menu'

export const CrewHome = menu({
  title: 'funs.funCYGL',
  cells: [
    [
      'crewManage.title.crewBase',
      'CrewList',
      [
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
      { icon: 'crew' },
    ],
    ['crewManage.title.shipCrew', 'ShipcrewList', 'CrewOnShip-Review', { icon: 'ship' }],
    [
      'route.interviewManagement',
      'AssessMenu',
      ['InterviewResume-Review', 'InterviewManagement-Review'],
      { icon: 'forms' },
    ],
    ['crewManage.title.training', 'TrainingMenu', undefined, { icon: 'book' }],
    ['crewManage.title.certManage', 'CrewCertList', 'CertificateManagement-Review', { icon: 'certificate' }],
  ],
})
