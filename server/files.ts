/*
 * Keeps files in one in-memory map under ids that count up from F1. Samples are stored while the
 * module loads, so their order fixes their ids. A lookup by id falls back to F2 and the saving of
 * an upload to F1, while a lookup by path may find nothing. Uploads and generated documents are
 * stored by the same function as the samples.
 */
import { timeFromNow } from './firm/fleet'

/**
 * Attachment records are built from these fields without the last two, which stay on the server
 * side of a listing.
 */
interface StoredFile {
  appendixName: string
  appendixPath: string
  appendixSize: string
  createDate: string
  content: Buffer
  type: string
}

/**
 * Title and colour go into the markup as they stand, so both must be valid there.
 */
const picture = (title: string, colour: string): Buffer =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 800 600">
<rect width="800" height="600" fill="${colour}"/><path d="M0 430q100-40 200 0t200 0 200 0 200 0v170H0z" fill="#1766c2"/>
<path d="M180 380h440l-50 90H230z" fill="#c23b2f"/><path d="M430 260h110v120H430z" fill="#fff"/>
<text x="400" y="90" font-size="44" text-anchor="middle" font-family="sans-serif" fill="#1d2733">${title}</text></svg>`)

/** An image that looks like a scanned form. */
const scan = Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 600 600">
<rect width="600" height="600" fill="#e4e8ee"/><path d="M90 30h420v540H90z" fill="#fff"/><path d="M200 80h200" stroke="#1d2733" stroke-width="16"/>
<path d="M130 150h340M130 195h340M130 240h340M130 285h340M130 330h220M130 375h340" stroke="#9aa5b4" stroke-width="8"/>
<path d="M140 500q30-60 45-10t40-20 45 10" fill="none" stroke="#1766c2" stroke-width="7"/>
<circle cx="400" cy="470" r="62" fill="none" stroke="#d3392f" stroke-width="9"/><path d="m400 432 11 27h29l-23 18 9 28-26-17-26 17 9-28-23-18h29z" fill="#d3392f"/></svg>`)

/**
 * Builds a one-page PDF by hand. Lengths are counted in characters and the text is not escaped, so
 * it must be ASCII without backslashes or unbalanced parentheses.
 */
function pdf(text: string): Buffer {
  const page = `BT /F1 26 Tf 72 720 Td (${text}) Tj 0 -40 Td /F1 14 Tf (Sample document of the stand-in server) Tj ET`
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${page.length} >>\nstream\n${page}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ]
  let file = '%PDF-1.4\n'
  // The cross-reference table needs the position of each object, so it is noted before the object
  // is appended. The first is 9, the length of the header line.
  const offsets = objects.map((object, index) => {
    const offset = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return offset
  })
  const start = file.length
  // Each entry has to be exactly 20 bytes long, hence the padding and the space before the line
  // break. Six entries are the free entry 0 and the five objects.
  file += `xref\n0 6\n0000000000 65535 f \n${offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')}`
  return Buffer.from(`${file}trailer\n<< /Size 6 /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`)
}

const files = new Map<string, StoredFile>()
let nextFile = 1

function storeFile(name: string, type: string, content: Buffer): string {
  const id = `F${nextFile++}`
  // Encoding the name keeps a slash in it from adding a path segment. The size is rounded but at
  // least 1KB: 2600 bytes give 3KB, and so few as none give 1KB.
  files.set(id, {
    appendixName: name,
    appendixPath: `saas/C001/${id}/${encodeURIComponent(name)}`,
    appendixSize: `${Math.max(1, Math.round(content.length / 1024))}KB`,
    createDate: timeFromNow(),
    content,
    type,
  })
  return id
}

// Add further samples at the end, because the crew records refer to F1 to F4 by id.
storeFile('靠泊现场.png', 'image/svg+xml', picture('At berth', '#dcebfa'))
storeFile('Bill of lading.pdf', 'application/pdf', pdf('Bill of lading'))
storeFile('航次说明.txt', 'text/plain; charset=utf-8', Buffer.from('本航次货物为3号喷气燃料。\nPlease check the seals before discharge.\n'))
storeFile('Cargo figures.xlsx', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', Buffer.from('PK'))
storeFile('签章扫描件.png', 'image/svg+xml', scan)
storeFile('证书扫描件.png', 'image/svg+xml', picture('Certificate', '#f3ecd8'))
storeFile('Certificate with endorsements.pdf', 'application/pdf', pdf('Certificate'))

/** Creates a PDF file and returns its id. */
export const sampleDocument = (name: string, title: string): string => storeFile(name, 'application/pdf', pdf(title))

/** Copies a file under another name and returns the id of the copy. */
export function sampleCopy(id: string, name: string): string {
  // The id must exist, as there is no fallback here. The copy shares its buffer with the source,
  // so the content must not be changed in place.
  const { type, content } = files.get(id)!
  return storeFile(name, type, content)
}

/** Returns a sample document if there is no file with this id, because sample records contain made-up ids. */
export const fileById = (id: string): StoredFile => files.get(id) ?? files.get('F2')!

/** The attachment records for a comma-separated list of ids. */
export const fileRecords = (ids: string) =>
  ids
    .split(',')
    .filter(Boolean)
    .map((id) => [id, fileById(id)] as const)
    .map(([appendixId, { content: _content, type: _type, ...file }]) => ({
      appendixId,
      ...file,
      appendixType: 'B',
      compId: 'C001',
    }))

/** The file with exactly this path. Sample records also use the id alone as the path of a picture. */
export const fileAt = (path: string): StoredFile | undefined =>
  files.get(path) ?? [...files.values()].find(({ appendixPath }) => decodeURIComponent(appendixPath) === path)

/**
 * The shape that the multipart parser gives to a part with a file name.
 */
interface Upload {
  fileName?: { name: string; type: string; content: Buffer }
}

/** Stores an uploaded file. The application then sends its path to `save` and gets the id. */
export function storeUpload({ fileName: file }: Upload) {
  // Without a file, an empty one with default name and type is stored, so the caller still gets a
  // path.
  const { appendixName, appendixPath, appendixSize } = files.get(
    storeFile(file?.name ?? 'file', file?.type ?? 'application/octet-stream', file?.content ?? Buffer.alloc(0)),
  )!
  return { appendixName, appendixPath, appendixSize }
}

// Takes the first path segment that is a known id: saas/C001/F2/a.pdf gives F2.
storeUpload.save = ({ appendixPath }: { appendixPath: string }): string =>
  appendixPath.split('/').find((part) => files.has(part)) ?? 'F1'
