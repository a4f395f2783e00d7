import type zh from '../../../zh/areas/inspection/reports'
import type { EnglishOf } from '../../../keys'

/** Words that inspections and defects share. */
export default {
  insp: {
    common: {
      tabDefect: 'Defects',
    },
    filter: {
      checkDate: 'Date of inspection',
    },
    supply: {
      defectDescription: 'Defect',
      defectType: 'Type of defect',
      handlingMode: 'Handling',
      handlingOpinions: 'Action advised',
    },
    defect: {
      planFinishDate: 'Planned completion',
    },
  },
} satisfies EnglishOf<typeof zh>
