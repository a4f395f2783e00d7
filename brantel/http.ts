type Fields = Record<string, unknown>

/** A failed request. Doesn't contain the request itself, because that would show the service key in logs. */
export class ServiceError extends Error {
  constructor(
    message: string,
    readonly status?: number,
    readonly body?: string,
  ) {
    super(message)
  }
}

const formEncoded = (fields: Fields) =>
  new URLSearchParams(
    Object.entries(fields).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  ).toString()

async function send<T>(address: string, request?: RequestInit): Promise<T> {
  if (!address) throw new ServiceError('The address of this service is not set.')
  const response = await fetch(address, { credentials: 'omit', signal: AbortSignal.timeout(8000), ...request })
  if (response.status !== 200) {
    throw new ServiceError(`The service answered ${response.status}.`, response.status, await response.text())
  }
  return response.json()
}

/** Requests to the map services. They never carry the application's token or cookies. */
export const http = {
  get: <T>(address: string, params: Fields = {}): Promise<T> =>
    send(address && `${address}?${formEncoded(params)}`),

  post: <T>(address: string, data: Fields = {}): Promise<T> =>
    send(address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: formEncoded(data),
    }),
}
