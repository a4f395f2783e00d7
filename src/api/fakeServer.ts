import axios, { type AxiosAdapter } from 'axios'

/**
 * Replaces the network in tests. Import it first, because the HTTP client reads axios's defaults when it is loaded.
 */
export const fakeServer = {
  /** The last request: its method, its address without the parameter `time`, and its body. */
  request: '',
  /** The response to every request. An error stands for a lost connection. */
  response: {} as object | Error,
}

const respond: AxiosAdapter = async (config) => {
  const address = axios.getUri(config).replace(/([?&])time=\d+&?/, '$1').replace(/[?&]$/, '')
  fakeServer.request = [config.method?.toUpperCase(), address, config.data].filter(Boolean).join(' ')
  if (fakeServer.response instanceof Error) throw fakeServer.response
  // As text, like the real server: the client leaves out empty rows when it parses the text.
  return { data: JSON.stringify(fakeServer.response), status: 200, statusText: '', headers: {}, config }
}

axios.defaults.adapter = respond
