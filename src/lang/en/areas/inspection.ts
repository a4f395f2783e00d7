import type zh from '../../zh/areas/inspection'
import type { EnglishOf } from '../../keys'

export default {
  zs: {
    common: {
      responsible: 'Responsible',
    },
  },
  insp: {
    title: {
      ownDetail: 'Self-inspection report',
    },
    common: {
      tabBase: 'Basics',
      tabCheck: 'Items checked',
      tabDefect: 'Defects',
      checkResult: 'Result',
    },
    supply: {
      reportNo: 'Report number',
      reportDate: 'Report date',
      defectDescription: 'Defect',
      defectType: 'Type of defect',
      handlingMode: 'Handling',
    },
    outside: {
      reportPerson: 'Reported by',
      voyage: 'Voyage',
    },
    visit: {
      portOfVisit: 'Port of inspection',
      visitorName: 'Inspected by',
    },
    filter: {
      checkDate: 'Date of inspection',
    },
    defect: {
      correctiveRequirements: 'Correction required',
      executionPerson: 'Responsible',
      planFinishDate: 'Planned completion',
    },
  },
  wb: {
    inspection: {
      checkType: 'Type of inspection',
    },
  },
} satisfies EnglishOf<typeof zh>
