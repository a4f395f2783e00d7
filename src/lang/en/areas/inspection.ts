/*
 * Collects the English labels for a self-inspection report, from the items checked through the
 * defects found to their planned correction.
 */
import type zh from '../../zh/areas/inspection'
import type { EnglishOf } from '../../keys'

/**
 * These texts also stand, under the same paths, in the defects, inspections and reports modules of
 * the inspection folder. Reword both places together, or one label will read differently depending
 * on its source.
 */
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
      tabCheck: 'Items checked',
      tabDefect: 'Defects',
      checkResult: 'Result',
    },
    supply: {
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
} satisfies EnglishOf<typeof zh>
