import type { Data } from '@/api/call'

/** The types below a type of document. The server sends them as `childList` or as `children`. */
export const typesBelow = ({ childList, children }: Data): Data[] => (childList?.length ? childList : children) ?? []

/** The names of the types on the path to a folder; empty if the folder isn't in the tree. */
export function pathTo(folderId: string, types: Data[]): string[] {
  for (const type of types) {
    if (String(type.folderId) === String(folderId)) return [type.fileName]
    const below = pathTo(folderId, typesBelow(type))
    if (below.length) return [type.fileName, ...below]
  }
  return []
}
