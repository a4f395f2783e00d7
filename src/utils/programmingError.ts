/**
 * Logs a TypeError, such as reading a field of undefined, because that is an error in our code. The screen shows every
 * error as a failed request, so the console is the only place where a developer can see this one.
 */
export function logProgrammingError(error: unknown): void {
  if (error instanceof TypeError) console.error(error)
}
