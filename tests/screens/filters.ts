import { config, flushPromises, type VueWrapper } from '@vue/test-utils'
import { DatePicker, DropdownItem } from 'vant'
import { expect, test } from 'vitest'
import type { Area, RouteName } from '@/router/table'
import type { Query } from '@/shared/lists/filters'
import { daysFromToday, monthText } from '../../server/firm/fleet'
import type { Row } from '../../server/kit'
import { mountScreen, responseTo, routeNamesIn, serve, type ReadRequest } from './sweep'

/** The number of rows in the last response. */
let lastTotal: unknown
/** The faults in the requests of the current screen. */
let requestFaults: string[] = []
/** True until a filter is used. A date in a request is then the screen's own default. */
let isOpening = false

function respond(request: ReadRequest): unknown {
  const isForYesterday = Object.values(request.query).some((value) => value.startsWith(daysFromToday(-1)))
  if (isOpening && isForYesterday) requestFaults.push(`${request.path} is asked for yesterday, not for today`)
  try {
    const data = responseTo(request)
    const { records, total } = (data ?? {}) as { records?: unknown[]; total?: number }
    if (!records) return data
    lastTotal = total
    // Two rows are enough to see a difference, and render faster.
    return { records: records.slice(0, 2), total }
  } catch (error) {
    requestFaults.push(`${request.path}: ${(error as Error).message}`)
  }
}

// Import these after sweep.ts: they load the application's HTTP client, which copies the adapter that is set there.
const { default: ChartCard } = await import('@/shared/charts/ChartCard.vue')
const { default: DateField } = await import('@/shared/forms/DateField.vue')
const { default: ChipsFilter } = await import('@/shared/lists/ChipsFilter.vue')
const { default: ListFilters } = await import('@/shared/lists/ListFilters.vue')
const { default: MenuFilter } = await import('@/shared/lists/MenuFilter.vue')

/** The queries of screens whose address says which records they show. */
const addressQueries: Record<string, Record<string, string>> = {
  MonthlyOperationIndexStatisticsInfo: { reportDate: monthText(new Date()) },
  actualDetail: { searchType: '1' },
  purchasingStatisticsDetail: { total: 'true' },
  reportArchivingFile: { id: 'V101', compId: 'C001' },
}
/** The end of a range of years. The screen shows only the first year, and doesn't send this one. */
const neverSent = 'lastYear'

/** The reset of a filter sheet empties the ship on these lists. On all others it leaves the chosen ship alone. */
const resetEmptiesShip = `endVoyageReport declarationCarriageDangerousGoodsVessel declarationMooringDangerousGoodsVessel
  applicationFormNorthTroughWaterway dynamicReport schedulingLog meteringInterchangeSheet DryTankCertificate
  CertificateSealInspection CleanCertificate ShipShoreDocumentHandover SamplingRecord CleaningRecords veftab
  VoyageTransportObtainingDocumentationReport abnormalSituationReport voyageInstruction laytimeCalculation
  MarineFreightList ConfirmationMeasurementRecordOilySewage monthlyStatisticsList VoyageDataStatistics AnalysisTable
  StatisticsOfPortCharges MonthlyOperationIndexStatistics MonthlyOperationIndexStatisticsInfo voyageSchedule
  inventoryReport addReport scheduleExecution assessmentReport energyEfficiencyReport operationRecord changeNotice
  rangeTable sailPlan`.split(/\s+/)

/** A group of choices in a filter menu, with the title above them. */
interface Section {
  title: string
  choices: (() => unknown)[]
}

async function sectionsIn(item: VueWrapper): Promise<Section[]> {
  const inSheet = (title: string, choices: Section['choices']): Section => ({
    title: `, ${title}`,
    choices: choices.map((choose) => async () => {
      await choose()
      await flushPromises()
      await item.findAll('footer button')[1]!.trigger('click')
    }),
  })
  const chips = item.findAllComponents(ChipsFilter).map((group) =>
    inSheet(group.find('.heading span').text(), group.findAll('.chip').map((chip) => () => chip.trigger('click'))),
  )
  const dates = item.findAllComponents(DateField).map((field, index, fields) => {
    const { placeholder, precision } = field.props()
    const pick = (dateField: typeof field, date: string) =>
      dateField.vm.$emit('update:modelValue', date.slice(0, { day: 10, month: 7, year: 4 }[precision!]))
    const choices = ['1935-01-01', '2099-12-31'].map((date) => () => {
      // Some lists start with a date range, and refuse an end before its start.
      if (index % 2) pick(fields[index - 1]!, '1935-01-01')
      pick(field, date)
    })
    return inSheet(placeholder, choices)
  })
  if (chips.length || dates.length) return [...chips, ...dates]

  const period = item.findComponent(DatePicker)
  const thisYear = new Date().getFullYear()
  const periods = [thisYear - 1, thisYear].map((year) => () => {
    const selectedValues = [String(year), '01'].slice(0, period.props('columnsType')!.length)
    period.vm.$emit('confirm', { selectedValues })
  })
  document.querySelectorAll<HTMLElement>('.tree-popup .fold .van-icon-arrow-down').forEach((icon) => icon.click())
  await flushPromises()
  const nodes = [...document.querySelectorAll<HTMLElement>('.tree-popup li > button:first-child')].map((node) => async () => {
    node.click()
    await flushPromises()
    document.querySelector<HTMLElement>('.tree-popup .confirm')!.click()
  })
  // The first option often means "all", which filters nothing: try it last.
  const [all, ...others] = item.findAll('.van-dropdown-item__option')
  const options = [...others, all].flatMap((option) => (option ? [() => option.trigger('click')] : []))
  return [{ title: '', choices: period.exists() ? periods : nodes.length ? nodes : options }]
}

/** Checks whether the reset of the filter sheet empties the chosen ship, as `resetEmptiesShip` says. */
async function resetFault(bar: VueWrapper, name: RouteName): Promise<string[]> {
  const shipMenu = bar.findAllComponents(MenuFilter).find((menu) => /vessel|ship/i.test(menu.props('field')))
  const reset = bar.find('.filter-sheet + footer button')
  if (!shipMenu || !reset.exists()) return []
  const { field } = shipMenu.props()
  bar.vm.$emit('change', { [field]: 'V1' })
  await flushPromises()
  await reset.trigger('click')
  await flushPromises()
  const isEmptied = !(bar.props() as { query: Query }).query[field]
  if (isEmptied === resetEmptiesShip.includes(name)) return []
  return [isEmptied ? 'the reset empties the ship' : 'the reset leaves the ship chosen']
}

/** Finds menu options and chips that send the same value as another one beside them. */
function repeatedChoices(bar: VueWrapper): string[] {
  const menus = bar
    .findAllComponents(MenuFilter)
    .map((menu) => menu.findComponent(DropdownItem).props('options')!.map(({ text, value }) => [text, value]))
  const chips = bar.findAllComponents(ChipsFilter).map((group) =>
    group.findAll('.chip').map((chip) => {
      void chip.trigger('click')
      return [chip.text(), Object.values(group.emitted<[Query]>('change')!.at(-1)![0])[0]]
    }),
  )
  return [...menus, ...chips].flatMap((choices) =>
    choices
      .filter(([, value], index) => choices.findIndex(([, other]) => other === value) < index)
      .map(([text, value]) => `"${text}" sends "${value}", as another choice does`),
  )
}

/** Tries each filter of a screen alone. One of its choices has to change the rows, and one has to find some. */
async function faultsOf(screen: VueWrapper, name: RouteName): Promise<string[]> {
  const bar = screen.findComponent(ListFilters)
  if (!bar.exists()) return []
  const rowsIn = (): unknown[] => [
    ...screen.findAllComponents({ name: 'PagedRows' }).flatMap((list) => list.props('list').rows),
    ...screen.findAllComponents(ChartCard).flatMap((chart) => chart.props('data') ?? []),
    ...screen.findAllComponents({ name: 'RecordCard' }).map((card) => card.props('record')),
  ]
  const shown = () => JSON.stringify([rowsIn(), lastTotal])
  const [first, before, start]: [unknown, string, Query] = [rowsIn()[0], shown(), { ...bar.props('query') }]

  const faults: string[] = []
  async function use(name: string, choices: Section['choices']): Promise<void> {
    let [changesRows, findsRows] = [false, false]
    /** The query fields that the choices write, and whether each has had a value. */
    const fields: Record<string, boolean> = {}
    const works = () => changesRows && findsRows && Object.values(fields).every(Boolean)
    for (const choose of choices) {
      const changesBefore = bar.emitted('change')?.length ?? 0
      await choose()
      await flushPromises()
      const written = (bar.emitted('change')?.[changesBefore]?.[0] as Query) ?? {}
      for (const [field, value] of Object.entries(written)) {
        // A choice may also write another date that is still empty. That one doesn't count yet.
        if (value || field in start) fields[field] ||= !!(value || start[field])
      }
      changesRows ||= shown() !== before
      findsRows ||= rowsIn().length > 0
      if (works()) break
    }
    const all = Object.keys(bar.props('query')).map((field) => [field, field in start ? start[field] : ''])
    bar.vm.$emit('change', Object.fromEntries(all))
    await flushPromises()
    if (works()) return
    const rowFault = !changesRows ? 'changes no rows' : findsRows ? 'leaves one empty' : 'finds nothing'
    const fault = choices.length ? rowFault : 'offers nothing'
    if (!(neverSent in fields)) faults.push(`"${name}" sends "${Object.keys(fields).join()}" and ${fault}`)
  }

  const box = bar.find<HTMLInputElement>('.van-search input')
  if (box.exists()) {
    const known = Object.values((first ?? {}) as Row).filter((text) => text && typeof text === 'string')
    const search = (text: unknown) => async () => {
      await box.setValue(String(text))
      await box.trigger('blur')
    }
    await use(box.attributes('placeholder')!, ['nothing is called so', ...known].map(search))
  }
  for (const [index, menu] of bar.findAll('.van-dropdown-menu__item').entries()) {
    const name = menu.text()
    const open = async () => {
      if (!menu.find('.van-dropdown-menu__title--active').exists()) await menu.trigger('click')
      await flushPromises()
      return sectionsIn(bar.findAllComponents(DropdownItem)[index]!)
    }
    for (const [section, { title, choices }] of (await open()).entries()) {
      await use(name + title, choices.map((_, choice) => async () => (await open())[section]!.choices[choice]!()))
    }
  }
  return [...faults, ...(await resetFault(bar, name)), ...repeatedChoices(bar)]
}

/** Tests all lists of these areas. Two test files share the areas, because vitest runs files in parallel. */
export function testFilters(areas: Area[]): void {
  test.each(areas)('each filter in %s changes the rows of its list', { timeout: 120_000 }, async (area) => {
    config.global.stubs = { RecordCard: true }
    serve(respond)
    const faults: Record<string, string[]> = {}
    for (const name of routeNamesIn(area)) {
      requestFaults = []
      isOpening = true
      const screen = await mountScreen({ name, query: addressQueries[name] })
      isOpening = false
      const found = new Set([...(await faultsOf(screen, name)), ...requestFaults])
      if (found.size) faults[name] = [...found]
      screen.unmount()
    }
    expect(faults, 'Each filter needs a field of its name in the sample rows, or one of the `customFilters`').toEqual({})
  })
}
