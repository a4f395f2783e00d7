/**
 * Reading what isn't there is a fault of our own. On the screen it passes for one of the line, which may be tried
 * again; so the console tells of it.
 */
export function logProgrammingError(reason: unknown): void {
  if (reason instanceof TypeError) console.error(reason)
}
