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

/** For how many milliseconds a host may send nothing while requests are pending. */
const silenceLimit = 8000

/** When a part of any response last arrived from each host, by `performance.now()`. */
const lastArrivals = new Map<string, number>()

// The host may also be busy with the map's tiles.
new PerformanceObserver((loaded) => {
  for (const { name, initiatorType } of loaded.getEntries() as PerformanceResourceTiming[]) {
    if (initiatorType === 'img') lastArrivals.set(new URL(name).host, performance.now())
  }
}).observe({ type: 'resource' })

/**
 * Aborts a request if its host falls silent. The request itself may take longer, because it may wait for one of the
 * browser's few connections to the host, or its response may be large. Returns a function that stops the watch.
 */
function abortInSilence(request: AbortController, host: string): () => void {
  const start = performance.now()
  let timer = setTimeout(check, silenceLimit)
  function check(): void {
    const silence = performance.now() - Math.max(start, lastArrivals.get(host) ?? 0)
    if (silence < silenceLimit) timer = setTimeout(check, silenceLimit - silence)
    else request.abort()
  }
  return () => clearTimeout(timer)
}

async function send<T>(address: string, { signal, ...options }: RequestInit = {}): Promise<T> {
  if (!address) throw new ServiceError('The address of this service is not set.')
  const { host } = new URL(address, location.href)
  const request = new AbortController()
  const abort = () => request.abort()
  signal?.addEventListener('abort', abort)
  const stopWatching = abortInSilence(request, host)
  const noteArrival = () => lastArrivals.set(host, performance.now())
  try {
    const { status, body } = await fetch(address, { credentials: 'omit', ...options, signal: request.signal })
    noteArrival()
    const watch = new TransformStream({
      transform(part, output) {
        noteArrival()
        output.enqueue(part)
      },
    })
    const response = new Response(body?.pipeThrough(watch))
    if (status !== 200) throw new ServiceError(`The service answered ${status}.`, status, await response.text())
    return await response.json()
  } catch (error) {
    // `fetch` reports a lost connection as a TypeError, which the application would log as an error in its own code.
    throw error instanceof TypeError ? new ServiceError('The service could not be reached.') : error
  } finally {
    stopWatching()
    signal?.removeEventListener('abort', abort)
  }
}

/** Requests to the map services. They never carry the application's token or cookies. */
export const http = {
  get: <T>(address: string, params: Fields = {}, options?: RequestInit): Promise<T> =>
    send(address && `${address}?${formEncoded(params)}`, options),

  post: <T>(address: string, data: Fields = {}, options?: RequestInit): Promise<T> =>
    send(address, {
      ...options,
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: formEncoded(data),
    }),
}
