/*
 * Checks that QuantityCells makes a cell for each quantity that has a name, with the loading ports
 * before the discharge ports.
 */
import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import QuantityCells from './QuantityCells.vue'

test('each port shows its own quantities, whatever else its entry names', () => {
  const none = { primaryQuantityName: null, afterLoadingName: null, beforeUnloadingName: null }
  const record = {
    shipsWeightDataLoadingList: [
      { ...none, primaryQuantityName: 'Dalian, shore', primaryQuantityValue: 5000, afterLoadingName: 'Dalian, ship' },
    ],
    shipsWeightDataDischargeList: [{ ...none, beforeUnloadingName: 'Xiamen, ship', beforeUnloadingValue: 4990 }],
  }
  const cells = mount(QuantityCells, { props: { record } }).findAll('dl > div')
  // The text of a cell is its label and value without a space. 'Dalian, ship' has a name but no
  // value, hence the '--'.
  expect(cells.map((cell) => cell.text())).toEqual(['Dalian, shore5000', 'Dalian, ship--', 'Xiamen, ship4990'])
})
