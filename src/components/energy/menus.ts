/*
 * Declares the energy menus as data: each cell has a title, the name of the screen it opens and a
 * key. One menu is nested in another, which takes its keys from it, and two menus show the same
 * cells under different titles.
 */
import { menuScreen, type MenuCell } from '@/shared/menus/menuScreen'

/**
 * Must stay above `oilMenu`, which reads `keys` from it while the module loads; a const can't be
 * read before its own line has run.
 */
export const voyageFuelConsumptionMenu = menuScreen({
  title: 'energy.voyageFuelConsumption',
  cells: [
    { title: 'energy.monthlyFuelConsumptionVoyage', opens: 'monthlyFuelVoyage', key: 'VoyageConsumption-View' },
    { title: 'energy.fuelConsumptionAnalysis', opens: 'fuelConsumptionAnalysis', key: 'VoyageConsumptionStatistic-View' },
  ],
})

/**
 * The cell for voyage fuel consumption leads to a menu instead of a list, so it has no key of its
 * own and carries the keys of that menu.
 */
export const oilMenu = menuScreen({
  title: 'funs.funYLGL',
  cells: [
    { title: 'energy.applyOil', opens: 'applOil', key: 'OilBunkeringApply-View', icon: 'forms' },
    { title: 'energy.addTheReport', opens: 'addReport', key: 'OilBunkeringReport-View', icon: 'drop' },
    { title: 'energy.NoonOilReport', opens: 'noonOilReport', key: 'oilNoonNews-View', icon: 'log' },
    {
      title: 'energy.voyageFuelConsumption',
      opens: 'voyageFuelConsumptionMenu',
      key: voyageFuelConsumptionMenu.keys,
      icon: 'ship',
    },
    { title: 'energy.inventoryReport', opens: 'inventoryReport', key: 'OilFuelInventoryReport-View', icon: 'box' },
  ],
})

/**
 * One array serves both menus below, so a cell added, removed or moved here changes both at once.
 * Neither menu may alter the array in place, or the other would change with it.
 */
const efficiency: MenuCell[] = [
  { title: 'energy.scheduleExecution', opens: 'scheduleExecution', key: 'OilEnergyEfficiency-View' },
  { title: 'energy.assessmentReport', opens: 'assessmentReport', key: 'OilSelfAssessmentReport-View' },
  { title: 'energy.classificationSocietyEnergy', opens: 'energyEfficiencyReport', key: 'OilEfficiencyReport-View' },
  { title: 'energy.fuelDeliveryOrderSummary', opens: 'fuelDeliveryOrderSummary', key: 'OilFuelDeliveryNote-View' },
  { title: 'energy.annualReturn', opens: 'annualStatistics', key: 'OilAnnualStatistics-View' },
  { title: 'energy.marineEnergyEfficiency', opens: 'marineEnergyEfficiencyReport', key: 'OilMaritimeEnergyEfficiency-View' },
]

export const energyConsumptionManagementMenu = menuScreen({ title: 'funs.funNXGL', cells: efficiency })

export const energyEfficiencyMenu = menuScreen({ title: 'energy.efficiencyManagement', cells: efficiency })
