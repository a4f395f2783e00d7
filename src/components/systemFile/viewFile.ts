import { getFileList } from '@/api/files'
import type { Target } from '@/router/navigation'
import { storedFileUrl } from '@/utils/fileAddress'

/** The viewer with a stored file. A record without one opens nothing. */
export const viewFile = (path: string | undefined, title: string): Target | undefined =>
  path ? { name: 'FileShowPage', query: { url: storedFileUrl(path), title } } : undefined

/** The same for a file of which the record holds the id: where it lies is asked for when it is wanted. */
export const viewStoredFile = (appendixIds: string | undefined) =>
  appendixIds
    ? async (): Promise<Target | undefined> => {
        const file = (await getFileList({ appendixIds })).data?.[0]
        return file && viewFile(file.appendixPath, file.appendixName)
      }
    : undefined
