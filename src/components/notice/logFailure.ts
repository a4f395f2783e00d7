/** Logs only the code and the status of a failure, because the error object contains the request with the token. */
export const logFailure = <Response>(text: string, call: Promise<Response>): Promise<Response> =>
  call.catch((failure) => {
    console.warn(text, failure?.code ?? failure?.name, failure?.status ?? '')
    throw failure
  })
