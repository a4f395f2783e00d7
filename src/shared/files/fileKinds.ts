/** Some stored files have no name. */
type FileName = string | null

/**
 * A name without a dot is its own extension, so "png" counts as an image; null gives an empty
 * extension.
 */
const extensionOf = (fileName: FileName) => String(fileName ?? '').split('.').pop()!.toLowerCase()

const byExtension =
  (...extensions: string[]) =>
  (fileName: FileName) =>
    extensions.includes(extensionOf(fileName))

/**
 * Finds a part anywhere in the name, and case counts: "isolation.docx" contains "iso" and becomes
 * "mirror" before the "word" entry is tried, while "Report.PDF" doesn't match "pdf".
 */
const byName =
  (...parts: string[]) =>
  (fileName: FileName) =>
    parts.some((part) => String(fileName ?? '').includes(part))

export const isImageFile = byExtension('png', 'jpg', 'jpeg', 'bmp', 'gif')

/** The first match counts. */
const kinds: [kind: string, matches: (fileName: FileName) => boolean][] = [
  ['image', isImageFile],
  ['audio', byExtension('mp3', 'wav', 'ogg', 'aif', 'au', 'ram', 'wma', 'mmf', 'amr', 'aac', 'flac')],
  ['video', byExtension('mp4', 'avi', 'wmv', 'mpg', 'mpeg', 'mov', 'rm', 'ram')],
  ['txt', byExtension('txt', 'rtf')],
  ['zip', byExtension('zip', 'rar', 'arj', 'gz', 'z')],
  ['html', byName('html')],
  ['xmind', byName('xmind')],
  ['mirror', byName('iso', 'mdf')],
  ['visio', byName('vsd')],
  ['pdf', byName('pdf')],
  ['excel', byExtension('xls', 'xlsx')],
  ['word', byExtension('doc', 'docx')],
  ['ppt', byExtension('ppt', 'pptx')],
]

export const folderPicture = 'icon/file/folder.png'

export function fileIconPath(fileName: FileName): string {
  // "ram" is listed under both audio and video, so "song.ram" gets icon/file/audio.png. A name
  // that nothing matches gets icon/file/default.png.
  const kind = kinds.find(([, matches]) => matches(fileName))?.[0] ?? 'default'
  return `icon/file/${kind}.png`
}
