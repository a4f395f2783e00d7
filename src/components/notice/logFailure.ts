/** Notes in the console of what kind a failure was; the failure itself carries the request with its token. */
export const logFailure = <Answer>(text: string, call: Promise<Answer>): Promise<Answer> =>
  call.catch((failure) => {
    console.warn(text, failure?.code ?? failure?.name, failure?.status ?? '')
    throw failure
  })
