/**
 * Chinese titles for cargo owners, terminals, refineries and airports, where the suffix `Info`
 * marks the title of the detail screen. The numbered search hints differ in what they ask for: 01
 * wants a cargo owner, 02 a depot or terminal, 05 a refinery office or region.
 */
export default {
  route: {
    customerInformation: '客户信息',
    cargoOwnerDetails: '货主明细一览',
    cargoOwnerDetailsInfo: '货主明细一览详情',
    cargoRelatedTerminalOilDepot: '货主相关码头油库一览',
    cargoRelatedTerminalOilDepotInfo: '货主相关码头油库一览详情',
    refineryTerminal: '炼厂码头一览',
    refineryTerminalInfo: '炼厂码头一览详情',
    refineryOffice: '炼厂办事处一览',
    refineryOfficeInfo: '炼厂办事处一览详情',
    airportAviationCoal: '机场航煤需求及加油量一览',
    airportAviationCoalInfo: '机场航煤需求及加油量详情',
    coastalRefinery: '沿海炼厂加工能力一览',
    coastalRefineryInfo: '沿海炼厂加工能力详情',
  },
  zs: {
    common: {
      customerInformationSearch01: '请输入货主名称',
      customerInformationSearch02: '请输入油库或码头名称',
      customerInformationSearch03: '请输入炼厂或码头名称',
      customerInformationSearch04: '请输入办事处或炼厂名称',
      customerInformationSearch05: '请输入炼厂办事处或地区',
    },
  },
}
