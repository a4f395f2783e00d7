import { getFileList } from '@/api/files'
import type { Target } from '@/router/navigation'
import { fullFileUrl } from '@/utils/fileAddress'

/** Opens a stored file in the viewer. Without a path, there is nothing to open. */
export const viewFile = (path: string | undefined, title: string): Target | undefined =>
  path ? { name: 'FileShowPage', query: { url: fullFileUrl(path), title } } : undefined

/** Opens a stored file of which only the id is known. Its path is loaded after the tap. */
export const viewStoredFile = (appendixIds: string | undefined) =>
  appendixIds
    ? async (): Promise<Target | undefined> => {
        const file = (await getFileList({ appendixIds })).data?.[0]
        return file && viewFile(file.appendixPath, file.appendixName)
      }
    : undefined
