import { expect, test } from 'vitest'
import { createUuid } from './createUuid'

test('a random id has the form of a version 4 UUID', () => {
  expect(createUuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/)
  expect(createUuid()).not.toBe(createUuid())
})
