import type zh from './zh'

/** The dotted keys of a tree of texts. */
type KeysOf<Texts> = {
  [Name in keyof Texts & (string | number)]: Texts[Name] extends string ? `${Name}` : `${Name}.${KeysOf<Texts[Name]>}`
}[keyof Texts & (string | number)]

/** The texts of each area, by file. What stands in a file that is missing here doesn't compile. */
type AreaFile =
  | typeof import('./zh/areas/cert')
  | typeof import('./zh/areas/cloudDisk')
  | typeof import('./zh/areas/cost')
  | typeof import('./zh/areas/crew')
  | typeof import('./zh/areas/crew/assignments')
  | typeof import('./zh/areas/crew/seafarers')
  | typeof import('./zh/areas/crew/statistics')
  | typeof import('./zh/areas/crew/training')
  | typeof import('./zh/areas/customerInformation')
  | typeof import('./zh/areas/energy')
  | typeof import('./zh/areas/inspection/defects')
  | typeof import('./zh/areas/inspection/inspections')
  | typeof import('./zh/areas/inspection/reports')
  | typeof import('./zh/areas/inspection/statistics')
  | typeof import('./zh/areas/maintain')
  | typeof import('./zh/areas/map')
  | typeof import('./zh/areas/navigational')
  | typeof import('./zh/areas/news')
  | typeof import('./zh/areas/notice')
  | typeof import('./zh/areas/operation')
  | typeof import('./zh/areas/operation/cargo')
  | typeof import('./zh/areas/operation/plans/budgets')
  | typeof import('./zh/areas/operation/plans/figures')
  | typeof import('./zh/areas/operation/plans/incentives')
  | typeof import('./zh/areas/operation/plans/monthFigures')
  | typeof import('./zh/areas/operation/plans/plans')
  | typeof import('./zh/areas/operation/plans/portCharges')
  | typeof import('./zh/areas/operation/plans/settlement')
  | typeof import('./zh/areas/operation/plans/voyageFigures')
  | typeof import('./zh/areas/operation/shipDispatch/agents')
  | typeof import('./zh/areas/operation/shipDispatch/declarations')
  | typeof import('./zh/areas/operation/shipDispatch/dynamicReport')
  | typeof import('./zh/areas/operation/shipDispatch/schedule')
  | typeof import('./zh/areas/operation/shipDispatch/voyages')
  | typeof import('./zh/areas/purchase/lines')
  | typeof import('./zh/areas/purchase/lists')
  | typeof import('./zh/areas/purchase/statistics')
  | typeof import('./zh/areas/purchase/terms')
  | typeof import('./zh/areas/repair')
  | typeof import('./zh/areas/seaServices')
  | typeof import('./zh/areas/serviceProvider')
  | typeof import('./zh/areas/SettlementManagement')
  | typeof import('./zh/areas/spares')
  | typeof import('./zh/areas/systemFile')
  | typeof import('./zh/areas/trainingManagement')
  | typeof import('./zh/areas/user')

type KeysOfFile<File> = File extends { default: infer Texts } ? KeysOf<Texts> : never

export type MessageKey = KeysOf<typeof zh> | KeysOfFile<AreaFile>

/**
 * What the English texts of a namespace look like, given the Chinese ones: the same keys,
 * but for those that stand in Chinese alone.
 */
export type EnglishOf<Chinese, ChineseOnly extends string | number = never> = {
  [Name in Exclude<keyof Chinese, ChineseOnly>]: Chinese[Name] extends string ? string : EnglishOf<Chinese[Name], ChineseOnly>
}
