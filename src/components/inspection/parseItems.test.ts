import { expect, test } from 'vitest'
import { parseItems } from './parseItems'

test.each([
  [[{ content: 'Pumps' }], 1],
  ['[{"content":"Pumps"}]', 1],
  ['all in order', 0],
  ['"[]"', 0],
  [undefined, 0],
])('%j holds %d items', (items, count) => expect(parseItems(items)).toHaveLength(count))
