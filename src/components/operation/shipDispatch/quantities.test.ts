/*
 * Checks the labels and values that `quantities` derives from the port lists of a log.
 */
import { expect, test } from 'vitest'
import { labelText } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'
import { quantities } from './quantities'

test('a loading port has two quantities, a discharge port one', () => {
  const none = { primaryQuantityName: null, afterLoadingName: null, beforeUnloadingName: null }
  const log = {
    shipsWeightDataLoadingList: [
      { ...none, primaryQuantityName: 'Dalian, shore', primaryQuantityValue: 5000, afterLoadingName: 'Dalian, ship' },
    ],
    shipsWeightDataDischargeList: [{ ...none, beforeUnloadingName: 'Xiamen, ship', beforeUnloadingValue: 4990 }],
  }
  // Labels and values are functions that read their own port entry, so they are resolved before
  // comparing. The missing `afterLoadingValue` becomes `--`, and the row stays.
  expect(quantities(log).map(([label, value]) => [labelText(label, log), valueOf(log, value)])).toEqual([
    ['Dalian, shore', '5000'],
    ['Dalian, ship', '--'],
    ['Xiamen, ship', '4990'],
  ])
})
