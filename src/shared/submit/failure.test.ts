/*
 * Checks that beforeSubmit makes failureOf report a refusal even for reasons without a code,
 * including undefined and '', which aren't objects.
 */
import { expect, test } from 'vitest'
import { beforeSubmit, failureOf } from './failure'

test.each([undefined, '', { data: 'no code' }, new Error('no connection')])(
  'if a step before the write fails with %j, nothing has changed on the server',
  async (reason) => {
    const failure = await beforeSubmit(Promise.reject(reason)).catch(failureOf)
    expect(failure).toMatchObject({ type: 'refused' })
  },
)
