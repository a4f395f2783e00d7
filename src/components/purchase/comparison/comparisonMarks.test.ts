/*
 * Checks the mark and the purchase amount that `withMarks` gives a quotation. Each case overrides
 * fields of one standard quotation, and `outcome` joins both results into one string, such as
 * 'proposed 1000.00 USD'.
 */
import { expect, test } from 'vitest'
import type { Data } from '@/api/call'
import { withMarks } from './comparisonMarks'

/**
 * The amount of 950 and the freight of 50 add up to 1000.00, so the result tells whether the
 * freight was counted.
 */
const quotation = (fields: Data): Data => ({
  afterDiscountLower: 950,
  transFee: 50,
  currencyName: 'USD',
  deviceList: [{ partList: [{ id: 7 }] }],
  ...fields,
})

/** The mark and the purchase amount of a quotation, if the comparison buys the line with the id `bought`. */
function outcome(comparison: Data, fields: Data = {}, bought: unknown = '7', amountLeftOut?: string): string {
  // The first group has no `partList` and must be skipped without an error. The bought id is the
  // text '7' while the quotation has the number 7, so they match only when compared as text.
  const deviceList = [{}, { partList: [{ quotesDetailId: bought }] }]
  const { mark, purchaseAmount } = withMarks(amountLeftOut)({
    ...comparison,
    deviceList,
    quotesList: [quotation(fields)],
  }).quotesList[0]
  return `${mark} ${purchaseAmount}`
}

// The status codes of both bills decide first, and the flags count only if these codes yield no
// mark. With 46 and 45 the quotation is not chosen despite `controlBtn1`, while 46 and 33 have no
// rule, so the flag makes it chosen. The flag '0' counts as not set.
test.each<[comparison: Data, quotation: Data, outcome: string, bought?: unknown]>([
  [{ btnApprove: true }, {}, 'proposed 1000.00 USD'],
  [{ btnApprove: true }, {}, 'notChosen 0.00 USD', '8'],
  [{ btnEdit: true }, {}, 'open 0.00 USD'],
  [{}, { controlBtn1: true }, 'chosen 1000.00 USD'],
  [{}, {}, 'notChosen 0.00 USD'],
  [{ btnApprove: '0', btnEdit: '0' }, { controlBtn1: '0' }, 'notChosen 0.00 USD'],
  [{ btnApprove: '0', btnEdit: '0' }, { controlBtn1: '1' }, 'chosen 1000.00 USD'],
  [{ status: '46' }, { status: '60' }, 'chosen 1000.00 USD'],
  [{ status: '60' }, { status: 46 }, 'chosen 1000.00 USD'],
  [{ status: '46' }, { status: '45', controlBtn1: true }, 'notChosen 0.00 USD'],
  [{ status: '46' }, { status: '31' }, 'leftOut --'],
  [{ status: '46' }, { status: '33', controlBtn1: true }, 'chosen 1000.00 USD'],
  [{ status: '44' }, { status: '33' }, 'proposed 1000.00 USD'],
  [{ status: '44' }, { status: '33' }, 'notChosen 0.00 USD', '8'],
  [{ status: '44', btnApprove: true }, { status: '45' }, 'leftOut --'],
  // The status hides the mark, but not the purchase amount.
  [{ status: '35', btnApprove: true }, { status: '33' }, 'open 1000.00 USD'],
  [{ status: '34' }, { status: '33' }, 'open 0.00 USD'],
  [{ status: '42' }, { status: '45' }, 'leftOut --'],
  [{ status: '31' }, { status: '31' }, 'leftOut --'],
  [{ status: '31' }, { status: '33', controlBtn1: true }, 'chosen 1000.00 USD'],
])('in the comparison %j the quotation %j is %s', (comparison, quotation, expected, bought) => {
  // Cases without `bought` pass undefined, so the default '7' applies and the quotation's line is
  // bought. Cases with '8' buy a line that the quotation lacks.
  expect(outcome(comparison, quotation, bought)).toBe(expected)
})

// All cases are proposed, so only the amount varies. Without an amount the result is 0.00 rather
// than the freight of 50.
test.each([
  ['a recommended quotation excludes the freight', { gyRecommend: '1' }, 'proposed 950.00 USD'],
  ['a quotation that is not recommended includes the freight', { gyRecommend: '0' }, 'proposed 1000.00 USD'],
  ['any other recommendation hides the amount', { gyRecommend: '2' }, 'proposed '],
  ['a missing currency adds nothing', { currencyName: undefined }, 'proposed 1000.00'],
  ['a quotation without an amount shows 0, even with freight', { afterDiscountLower: '' }, 'proposed 0.00 USD'],
])('the purchase amount: %s', (_, fields, expected) => {
  expect(outcome({ btnApprove: true }, fields)).toBe(expected)
})

// The replacement is shown as it is, without the currency that other amounts get.
test('a comparison can set the amount of a quotation that was left out', () => {
  expect(outcome({ status: '31' }, { status: '31' }, '7', '0.00')).toBe('leftOut 0.00')
})
