/*
 * Gives English labels for bunker requisitions, drawn from three key groups: cw, energy and
 * navigation.
 */
import type zh from '../../zh/areas/energy'
import type { EnglishOf } from '../../keys'

export default {
  cw: {
    cost: {
      bill: 'No.',
    },
  },
  energy: {
    applyOil: 'Bunker requisitions',
    NameBrandOil: 'Oil and grade',
  },
  navigation: {
    application: {
      applUserName: 'Applicant',
    },
  },
} satisfies EnglishOf<typeof zh>
