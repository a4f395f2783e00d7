import type { Data } from '@/api/call'

/** Gives each item its name in the first quotation, because yards name the same item differently. */
export function withFirstNames(quotations: Data[]): Data[] {
  const [first, ...others] = quotations
  const renameItem = (item: Data, group: number, index: number) => ({
    ...item,
    project: first.parityViews?.[group]?.children?.[index]?.project ?? item.project,
  })
  const renameItems = (quotation: Data) => ({
    ...quotation,
    parityViews: quotation.parityViews?.map((view: Data, group: number) => ({
      ...view,
      children: view.children?.map((item: Data, index: number) => renameItem(item, group, index)),
    })),
  })
  return first ? [first, ...others.map(renameItems)] : []
}

const isKeyProject = ({ parentTypeKey }: Data) => String(parentTypeKey) === '2'

/** Moves the key projects to the end, with a fixed name. */
export function keyProjectsLast(groups: Data[]): Data[] {
  const keyProjects = groups.find(isKeyProject)
  const others = groups.filter((group) => !isKeyProject(group))
  return keyProjects ? [...others, { ...keyProjects, projectType: '重点工程' }] : others
}
