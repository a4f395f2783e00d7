import { moment } from './fleet'

interface StoredFile {
  appendixName: string
  appendixPath: string
  appendixSize: string
  content: Buffer
  type: string
}

const picture = (title: string, colour: string): Buffer =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="800" height="600" viewBox="0 0 800 600">
<rect width="800" height="600" fill="${colour}"/><path d="M0 430q100-40 200 0t200 0 200 0 200 0v170H0z" fill="#1766c2"/>
<path d="M180 380h440l-50 90H230z" fill="#c23b2f"/><path d="M430 260h110v120H430z" fill="#fff"/>
<text x="400" y="90" font-size="44" text-anchor="middle" font-family="sans-serif" fill="#1d2733">${title}</text></svg>`)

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
  const offsets = objects.map((object, index) => {
    const offset = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return offset
  })
  const start = file.length
  file += `xref\n0 6\n0000000000 65535 f \n${offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('')}`
  return Buffer.from(`${file}trailer\n<< /Size 6 /Root 1 0 R >>\nstartxref\n${start}\n%%EOF\n`)
}

const files = new Map<string, StoredFile>()
let nextFile = 1

function keep(name: string, type: string, content: Buffer): string {
  const id = `F${nextFile++}`
  files.set(id, {
    appendixName: name,
    appendixPath: `saas/C001/${id}/${encodeURIComponent(name)}`,
    appendixSize: `${Math.max(1, Math.round(content.length / 1024))}KB`,
    content,
    type,
  })
  return id
}

keep('靠泊现场.png', 'image/svg+xml', picture('At berth', '#dcebfa'))
keep('Bill of lading.pdf', 'application/pdf', pdf('Bill of lading'))
keep('航次说明.txt', 'text/plain; charset=utf-8', Buffer.from('本航次货物为3号喷气燃料。\nPlease check the seals before discharge.\n'))
keep('Cargo figures.xlsx', 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', Buffer.from('PK'))
keep('证书扫描件.png', 'image/svg+xml', picture('Certificate', '#f3ecd8'))
keep('Certificate with endorsements.pdf', 'application/pdf', pdf('Certificate'))

/** A sample document stands in for the files that sample records name. */
export const fileById = (id: string): StoredFile => files.get(id) ?? files.get('F2')!

/** The records of the attachments that a list of ids names. */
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
      createDate: moment(-1),
    }))

export const fileAt = (path: string): StoredFile | undefined => files.get(path.split('/').find((part) => files.has(part)) ?? '')

interface Upload {
  fileName?: { name: string; type: string; content: Buffer }
}

/** Keeps an uploaded file; its record comes into being when it is saved. */
export function storeUpload({ fileName: file }: Upload) {
  const { appendixName, appendixPath, appendixSize } = files.get(
    keep(file?.name ?? 'file', file?.type ?? 'application/octet-stream', file?.content ?? Buffer.alloc(0)),
  )!
  return { appendixName, appendixPath, appendixSize }
}

storeUpload.save = ({ appendixPath }: { appendixPath: string }): string =>
  appendixPath.split('/').find((part) => files.has(part)) ?? 'F1'
