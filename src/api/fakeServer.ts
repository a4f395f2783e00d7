import axios, { type AxiosAdapter } from 'axios'

/** For tests: takes the network's place as soon as it is imported, so import it before any call. */
export const fakeServer = {
  /** The last request as it went out: method, address without the time, and body. */
  request: '',
  /** What it answers; an error is a lost connection. */
  answer: {} as object | Error,
}

const receive: AxiosAdapter = async (config) => {
  const address = axios.getUri(config).replace(/([?&])time=\d+&?/, '$1').replace(/[?&]$/, '')
  fakeServer.request = [config.method?.toUpperCase(), address, config.data].filter(Boolean).join(' ')
  if (fakeServer.answer instanceof Error) throw fakeServer.answer
  // As text, like the real server: the client leaves out empty rows when it parses the text.
  return { data: JSON.stringify(fakeServer.answer), status: 200, statusText: '', headers: {}, config }
}

axios.defaults.adapter = receive
