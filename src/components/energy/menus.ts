import { menu, type MenuCell } from '@/shared/menus/menu'

export const oilMenu = menu({
  title: 'funs.funYLGL',
  cells: [
    ['energy.applyOil', 'applOil', 'OilBunkeringApply-View', { icon: 'forms' }],
    ['energy.addTheReport', 'addReport', 'OilBunkeringReport-View', { icon: 'drop' }],
    ['energy.NoonOilReport', 'noonOilReport', 'oilNoonNews-View', { icon: 'log' }],
    [
      'energy.voyageFuelConsumption',
      'voyageFuelConsumptionMenu',
      ['VoyageConsumption-View', 'VoyageConsumptionStatistic-View'],
      { icon: 'ship' },
    ],
    ['energy.inventoryReport', 'inventoryReport', 'OilFuelInventoryReport-View', { icon: 'box' }],
  ],
})

export const voyageFuelConsumptionMenu = menu({
  title: 'energy.voyageFuelConsumption',
  cells: [
    ['energy.monthlyFuelConsumptionVoyage', 'monthlyFuelVoyage', 'VoyageConsumption-View'],
    ['energy.fuelConsumptionAnalysis', 'fuelConsumptionAnalysis', 'VoyageConsumptionStatistic-View'],
  ],
})

const efficiency: MenuCell[] = [
  ['energy.scheduleExecution', 'scheduleExecution', 'OilEnergyEfficiency-View'],
  ['energy.assessmentReport', 'assessmentReport', 'OilSelfAssessmentReport-View'],
  ['energy.classificationSocietyEnergy', 'energyEfficiencyReport', 'OilEfficiencyReport-View'],
  ['energy.fuelDeliveryOrderSummary', 'fuelDeliveryOrderSummary', 'OilFuelDeliveryNote-View'],
  ['energy.annualReturn', 'annualStatistics', 'OilAnnualStatistics-View'],
  ['energy.marineEnergyEfficiency', 'marineEnergyEfficiencyReport', 'OilMaritimeEnergyEfficiency-View'],
]

export const energyConsumptionManagementMenu = menu({
  title: 'funs.funNXGL',
  cells: efficiency.map(([title, opens, permission]): MenuCell => [title, opens, permission, { icon: 'energy' }]),
})

export const energyEfficiencyMenu = menu({ title: 'energy.efficiencyManagement', cells: efficiency })
