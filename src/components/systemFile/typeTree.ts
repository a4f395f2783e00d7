import type { Data } from '@/api/call'

/** The types below a type of document. The server has two names for them. */
export const typesBelow = ({ childList, children }: Data): Data[] => (childList?.length ? childList : children) ?? []

/** The names of the types that lead down to a folder; none if it isn't there. */
export function pathTo(folderId: string, types: Data[]): string[] {
  for (const type of types) {
    if (type.folderId === folderId) return [type.fileName]
    const below = pathTo(folderId, typesBelow(type))
    if (below.length) return [type.fileName, ...below]
  }
  return []
}
