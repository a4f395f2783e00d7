/*
 * Checks the form of the generated ids and that two of them differ.
 */
import { expect, test } from 'vitest'
import { createUuid } from './createUuid'

test('creates random version 4 UUIDs', () => {
  // The fixed 4 is the version; 8, 9, a or b starts the fourth group because its two highest bits
  // must be 10.
  expect(createUuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/)
  // A constant id would match the pattern too, so a second call is compared.
  expect(createUuid()).not.toBe(createUuid())
})
