import { randomUUID } from 'node:crypto'
import { accounts, type Account } from './accounts'

declare global {
  var sampleSessions: Map<string, string> | undefined
}

/** User names by token. They are global, because the development server loads this module again after each change. */
const sessions = (globalThis.sampleSessions ??= new Map())

/** Returns the token for the account's next requests. */
export function startSession(account: Account): string {
  const token = randomUUID()
  sessions.set(token, account.username)
  return token
}

export function accountOf(token: string | undefined): Account | undefined {
  const name = sessions.get(token ?? '')
  return accounts.find(({ username }) => username === name)
}

export const endSession = (token: string | undefined): boolean => sessions.delete(token ?? '')

/** Ends everybody's session, as a restart of the server would. */
export const endAllSessions = (): void => sessions.clear()
