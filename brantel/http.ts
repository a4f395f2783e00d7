type Fields = Record<string, unknown>

/** Why a service gave no answer. Never holds the request, which carries the service key. */
export class ServiceFailure extends Error {
  constructor(
    message: string,
    readonly status?: number,
    readonly body?: string,
  ) {
    super(message)
  }
}

const form = (fields: Fields) =>
  new URLSearchParams(
    Object.entries(fields).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  ).toString()

async function send<Answer>(address: string, request?: RequestInit): Promise<Answer> {
  if (!address) throw new ServiceFailure('The address of this service is not set.')
  const response = await fetch(address, { credentials: 'omit', signal: AbortSignal.timeout(8000), ...request })
  if (response.status !== 200) {
    throw new ServiceFailure(`The service answered ${response.status}.`, response.status, await response.text())
  }
  return response.json()
}

/** Requests to the map's own services. They know nothing of the application's server and its token. */
export const http = {
  get: <Answer>(address: string, params: Fields = {}): Promise<Answer> =>
    send(address && `${address}?${form(params)}`),

  post: <Answer>(address: string, data: Fields = {}): Promise<Answer> =>
    send(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: form(data),
    }),
}
