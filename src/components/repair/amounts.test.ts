import { expect, test } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { amount, totalOf } from './amounts'

test('nothing charged is no amount', () => {
  const shown = [1234567.5, '250.5', 0, '0.00', '', undefined].map((cost) => amount('cost', '元')({ cost }))
  expect(shown).toEqual(['1,234,567.50元', '250.50元', undefined, undefined, undefined, undefined])
})

test('a total leaves out the lines without an amount and ends in the currency of the company', () => {
  const bill = { lines: [{ money: 1000 }, { money: '250.5' }, { money: '' }, {}] }
  expect(totalOf('lines', 'money')(bill)).toBe('1,250.50')
  writeRecord('user', { company: { organizationMonetaryValue: 'CNY' } })
  expect(totalOf('lines', 'money')(bill)).toBe('1,250.50CNY')
  expect(totalOf('lines', 'money')({})).toBe('0.00CNY')
})
