import axios from 'axios'

const server = axios.create({ baseURL: '/pb/', timeout: 60_000, xsrfCookieName: '' })

/** Asks the server in the name of whoever logged in to the application in this tab. */
export async function ask(path: string, params: object) {
  const headers = { Authorization: sessionStorage.getItem('wf-pf_admin-token') }
  return (await server.get(path, { params, headers })).data.data
}
