/*
 * Simulates a cloud disk with two flat lists, one of folders and one of files, which are filled
 * with samples when the module loads. The tree exists only through ids: a folder names its parent,
 * and a file names its folder. Requests filter these lists for one level at a time or change their
 * rows in place. File contents stay with the file store, and the rows here only refer to them by
 * `appendixId`.
 */
import { fileById, fileRecords, sampleCopy } from '../files'
import { daysFromToday, many, timeFromNow } from '../firm/fleet'
import { ApiError, type Kit, type Row } from '../kit'

/**
 * Stands for the root, which has no row of its own.
 */
const top = '-1'
/**
 * A missing or empty folder id means the root.
 */
const idOf = (folder?: string) => folder || top

/**
 * Folders and files share the counter, and the prefixes DF and DD keep their ids apart. Renaming
 * depends on this, as it gets an id without a type.
 */
let next = 1
const folderIn = (parentFolderId: string, name: string, createDate = timeFromNow()): Row => {
  const id = `DF${next++}`
  return { id, folderId: id, name, parentFolderId, createDate, fileSize: '' }
}

/** `fileInfoType` is the file extension followed by "文件" ("file"). */
function fileIn(folderId: string, appendixId: string, name: string, createDate = timeFromNow()): Row {
  const { appendixPath, appendixSize } = fileById(appendixId)
  // Only the last extension is split off: "plan.v2.pdf" gives "plan.v2" and ".pdf". A name without
  // one leaves `extension` undefined.
  const [, fileName, extension] = /^(.*?)(\.\w+)?$/.exec(name)!
  return {
    fileId: `DD${next++}`,
    folderId,
    fileName,
    fileInfoType: `${extension ?? ''}文件`,
    appendixId,
    filePath: appendixPath,
    fileSize: appendixSize,
    createDate,
  }
}

const folders: Row[] = ['船舶图纸', '船舶证书', '培训资料', '现场照片'].map((name, index) =>
  folderIn(top, name, timeFromNow(index * 30 - 95)),
)
/**
 * The names follow the order of the list above, so the two must be changed together.
 */
const [drawings, certificates, training, photos] = folders.map(({ folderId }) => String(folderId)) as [string, string, string, string]
// These become folders 4 to 6. The files below rely on index 4 being the first ship, and the next
// line puts its subfolder into the last one.
folders.push(...['远洋明珠', '海鸿', '东方启航'].map((name, index) => folderIn(drawings, name, timeFromNow(-index * 9))))
folders.push(folderIn(String(folders.at(-1)!.folderId), '机舱布置', timeFromNow(-40)))

/**
 * The copy is made first, because `fileIn` looks it up by the id that `sampleCopy` returns.
 */
const sampleIn = (folderId: string, original: string, name: string, createDate: string): Row =>
  fileIn(folderId, sampleCopy(original, name), name, createDate)

/**
 * The newest photo has the highest number: index 0 is photo 23, index 22 is photo 01. The 23 must
 * equal the count passed to `many`.
 */
const photo = (index: number) =>
  sampleIn(photos, 'F1', `靠泊照片${String(23 - index).padStart(2, '0')}.png`, timeFromNow(-index))

const files: Row[] = [
  ...many(23, photo),
  sampleIn(certificates, 'F7', '国籍证书.pdf', timeFromNow(-12)),
  sampleIn(certificates, 'F6', '证书扫描件.png', timeFromNow(-14)),
  sampleIn(training, 'F4', `${daysFromToday().slice(0, 4)}年培训计划.xlsx`, timeFromNow(-3)),
  sampleIn(training, 'F3', '培训要点.txt', timeFromNow(-20)),
  sampleIn(String(folders[4]!.folderId), 'F2', '总布置图.pdf', timeFromNow(-60)),
]

/**
 * Sorts a copy, so the stored order stays as it is. Values are compared as text by Chinese rules,
 * numbers included.
 */
const sorted = (rows: Row[], field: string, descending: boolean) =>
  [...rows].sort((one, other) => String(one[field]).localeCompare(String(other[field]), 'zh') * (descending ? -1 : 1))

/** The cloud disk. Changes are lost when the server stops. */
export default function ({ read, write }: Kit) {
  // Lists direct children only. The order is descending unless "ASC" is requested, so the newest
  // folders come first by default.
  read('/dataManagerFolder/query/getDataManagerFolderList', ({ query }) => {
    const matches = folders.filter(
      ({ parentFolderId, name }) => parentFolderId === idOf(query.parentFolderId) && String(name).includes(query.fileName ?? ''),
    )
    return sorted(matches, query.orderColumn === 'fileName' ? 'name' : 'createDate', query.orderBy !== 'ASC')
  })
  read('/dataManagerFile/query/findFileUnderFolder', ({ query }) => {
    const matches = files.filter(
      ({ folderId, fileName }) => folderId === idOf(query.folderId) && String(fileName).includes(query.fileName ?? ''),
    )
    // The parameter is spelled `orderColunm` in the request. Its value is used directly as the
    // name of a row field, unlike in the folder list.
    const rows = sorted(matches, query.orderColunm || 'createDate', query.order !== 'ascending')
    // Missing, zero or non-numeric values fall back to page 1 and 10 rows. Page 3 of the 23 photos
    // is slice 20 to 30, which holds three.
    const [current, size] = [Number(query.currentPage) || 1, Number(query.pageSize) || 10]
    return { records: rows.slice((current - 1) * size, current * size), total: rows.length, current }
  })
  write('/dataManagerFolder/api/saveInfo', ({ body }) => {
    const parent = idOf(body.parentFolderId)
    // A name has to be unique only within its parent folder.
    if (folders.some(({ parentFolderId, name }) => parentFolderId === parent && name === body.name)) {
      throw new ApiError('文件夹名称已存在')
    }
    folders.push(folderIn(parent, body.name))
  })
  write('/dataManagerFile/api/fileRename', ({ body }) => {
    const folder = folders.find(({ folderId }) => folderId === body.fileId)
    if (folder) folder.name = body.fileName
    else files.find(({ fileId }) => fileId === body.fileId)!.fileName = body.fileName
  })
  write('/dataManagerFile/api/saveFile', ({ body }) => {
    // The ids are joined because `fileRecords` takes them as one comma-separated string.
    for (const { appendixId, appendixName } of fileRecords(body.appendixIds.join())) {
      files.push(fileIn(body.folderId, appendixId, appendixName))
    }
  })

  /** Finds the rows for a list of ids and types. */
  const rowsOf = (items: Row[]) =>
    items.map(({ id, type }) => (type === 'FOLDER' ? folders.find(({ folderId }) => folderId === id) : files.find(({ fileId }) => fileId === id))!)
  write('/dataManagerFolder/api/moveFolder', ({ body }) => {
    // `rowsOf` keeps the order of the request, so each row can be matched with its item by index.
    // Folders and files keep their place in different fields.
    rowsOf(body).forEach((row, index) => (row[body[index].type === 'FOLDER' ? 'parentFolderId' : 'folderId'] = body[index].parentFolderId))
  })
  write('/dataManagerFolder/api/removeFolderFile', ({ body }) => {
    const deleted = rowsOf(body)
    // Both arrays are emptied and refilled in place, because every handler holds on to the same
    // two objects.
    for (const rows of [folders, files]) rows.splice(0, rows.length, ...rows.filter((row) => !deleted.includes(row)))
  })
}
