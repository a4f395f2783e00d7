/**
 * Whether a field holds one of these codes. The server sends a code as a text or as a number, which has no leading zeros:
 * both "06" and 6 are the code "06".
 */
export const isCode = (value: unknown, ...codes: string[]): boolean =>
  codes.some((code) => value === code || (code !== '' && value === Number(code)))
