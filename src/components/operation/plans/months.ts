/** The fields with the figures of January to December. */
export const months = [
  'janMonth',
  'febMonth',
  'marMonth',
  'aprMonth',
  'mayMonth',
  'junMonth',
  'julMonth',
  'augMonth',
  'sepMonth',
  'octMonth',
  'novMonth',
  'decMonth',
]
