import type { Data } from '@/api/call'

/**
 * The groups of amounts in quotations that are compared, each item under the name that the first quotation has for
 * it: yards write them differently.
 */
export function withFirstNames(quotations: Data[]): Data[] {
  const [first, ...others] = quotations
  const named = (item: Data, group: number, place: number) => ({
    ...item,
    project: first.parityViews?.[group]?.children?.[place]?.project ?? item.project,
  })
  const renamed = (quotation: Data) => ({
    ...quotation,
    parityViews: quotation.parityViews?.map((view: Data, group: number) => ({
      ...view,
      children: view.children?.map((item: Data, place: number) => named(item, group, place)),
    })),
  })
  return first ? [first, ...others.map(renamed)] : []
}

const isKeyProject = ({ parentTypeKey }: Data) => String(parentTypeKey) === '2'

/** The key projects come last, under one name. */
export function keyProjectsLast(groups: Data[]): Data[] {
  const keyProjects = groups.find(isKeyProject)
  const others = groups.filter((group) => !isKeyProject(group))
  return keyProjects ? [...others, { ...keyProjects, projectType: '重点工程' }] : others
}
