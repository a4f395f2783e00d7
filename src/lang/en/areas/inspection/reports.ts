import type zh from '../../../zh/areas/inspection/reports'
import type { EnglishOf } from '../../../keys'

/** Words that inspections and defects share. */
export default {
  insp: {
    common: {
      tabDefect: 'Defects',
      reportDate: 'Report date',
    },
    filter: {
      checkType: 'Type of inspection',
      checkDate: 'Date of inspection',
    },
    supply: {
      reportDate: 'Report date',
      defectDescription: 'Defect',
      defectType: 'Type of defect',
      handlingMode: 'Handling',
      handlingOpinions: 'Action advised',
    },
    outside: {
      reportPerson: 'Reported by',
    },
    defect: {
      planFinishDate: 'Planned completion',
    },
  },
} satisfies EnglishOf<typeof zh>
