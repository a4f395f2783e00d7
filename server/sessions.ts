import { randomUUID } from 'node:crypto'
import type { Account } from './accounts'

const sessions = new Map<string, Account>()

/** Gives the token that the account's next requests carry. */
export function startSession(account: Account): string {
  const token = randomUUID()
  sessions.set(token, account)
  return token
}

export const accountOf = (token: string | undefined): Account | undefined => sessions.get(token ?? '')
export const endSession = (token: string | undefined): boolean => sessions.delete(token ?? '')

/** Ends everybody's session, as a restart of the server would. */
export const endAllSessions = (): void => sessions.clear()
