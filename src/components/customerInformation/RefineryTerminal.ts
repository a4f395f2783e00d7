import { refineryTerminalGetPage } from '@/api/customers'
import { customerList } from './customerList'

export const RefineryTerminal = customerList({
  title: 'route.refineryTerminal',
  placeholder: 'zs.common.customerInformationSearch03',
  page: refineryTerminalGetPage,
  name: ['customerInformation.RefineryOilDepot', 'refineryName'],
  fields: [
    ['customerInformation.OilTankCondition', 'tankSituation'],
    ['customerInformation.TotalTankCapacity', 'tankCapacity'],
    ['customerInformation.NameOfWharf', 'portName'],
    ['customerInformation.Berths', 'berthSituation'],
    ['customerInformation.AviationCoalProductionCapacity', 'jetFuelProduction'],
  ],
  opens: 'RefineryTerminalInfo',
})
