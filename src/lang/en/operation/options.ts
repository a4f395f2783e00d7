/*
 * Supplies English filter labels for operations; allYear repeats the text in operation.ts, so
 * change both together.
 */
import type zh from '../../zh/operation/options'
import type { EnglishOf } from '../../keys'

export default {
  allMonth: 'All months',
  allYear: 'All years',
  LoadingUnloadingType: 'Load / discharge',
  loadingPort: 'Loading port',
  PortDischarge: 'Discharge port',
} satisfies EnglishOf<typeof zh>
