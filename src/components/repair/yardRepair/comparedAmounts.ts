import type { Data } from '@/api/call'
import { isCode } from '@/utils/isCode'
import { sum } from '@/utils/numbers'

const isKeyProject = ({ parentTypeKey }: Data) => isCode(parentTypeKey, '2')

/** Combines the key projects, which come in a group for each department, into one group at the end. */
export function keyProjectsLast(groups: Data[]): Data[] {
  const keyProjects = groups.filter(isKeyProject)
  if (!keyProjects.length) return groups
  return [
    ...groups.filter((group) => !isKeyProject(group)),
    {
      projectType: '重点工程',
      totalPrice: sum(keyProjects.map(({ totalPrice }) => totalPrice)),
      children: keyProjects.flatMap(({ children }) => children ?? []),
    },
  ]
}
