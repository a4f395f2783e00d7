import { menu } from '@/shared/lists/filters'

// The same texts in both languages.
const options = [
  { text: '全部', value: '' },
  { text: '自有船舶', value: '0' },
  { text: '期租船舶', value: '1' },
]

/** The part of the fleet whose figures are shown; at first the own ships. */
export const vesselTypes = () => menu('vesselType', () => options, { start: () => '0' })
