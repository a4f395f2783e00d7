/*
 * Collects the whole request in memory, then decodes it by its content type: a multipart boundary
 * leads to a split into parts, a URL-encoded body keeps the last value per name, and everything
 * else is tried as JSON.
 */
import type { IncomingMessage } from 'node:http'

/** Parses a request's body, which is multipart, URL-encoded or JSON. */
export async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk as Buffer)
  const body = Buffer.concat(chunks)
  const type = request.headers['content-type'] ?? ''
  const boundary = /boundary="?([^";]+)/.exec(type)?.[1]
  if (boundary) return readParts(body, boundary)
  if (type.includes('urlencoded')) return Object.fromEntries(new URLSearchParams(body.toString()))
  try {
    // An empty body counts as an empty object, and malformed JSON ends the same way.
    return JSON.parse(body.toString() || '{}')
  } catch {
    return {}
  }
}

function readParts(body: Buffer, boundary: string): Record<string, unknown> {
  const fields: Record<string, unknown> = {}
  const delimiter = Buffer.from(`--${boundary}`)
  let start = body.indexOf(delimiter)
  while (start >= 0) {
    const next = body.indexOf(delimiter, start + delimiter.length)
    if (next < 0) break
    // Leaves out the line break after this delimiter and the one before the next, two bytes each,
    // so binary content stays exact.
    const part = body.subarray(start + delimiter.length + 2, next - 2)
    const headEnd = part.indexOf('\r\n\r\n')
    const head = part.subarray(0, headEnd).toString()
    const content = part.subarray(headEnd + 4)
    // The leading space prevents a match inside filename.
    const name = / name="([^"]*)"/.exec(head)?.[1]
    const fileName = /filename="([^"]*)"/.exec(head)?.[1]
    const type = /content-type: (.*)/i.exec(head)?.[1]?.trim() ?? 'application/octet-stream'
    if (name) fields[name] = fileName === undefined ? content.toString() : { name: fileName, type, content }
    start = next
  }
  return fields
}
