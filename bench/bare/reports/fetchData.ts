import axios from 'axios'

const server = axios.create({ baseURL: '/pb/', timeout: 60_000, xsrfCookieName: '' })

/** Sends the token of the user who logged in to the application in this tab. */
export async function fetchData(path: string, params: object) {
  const headers = { Authorization: sessionStorage.getItem('wf-pf_admin-token') }
  return (await server.get(path, { params, headers })).data.data
}
