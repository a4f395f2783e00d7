export {
  entrustedInspectionMenu,
  goodsManagementMenu,
  internationalFreightMenu,
  internationalMenu,
  metrologicalManagementMenu,
  qualityControlMenu,
  voyageSettlementMenu,
} from '../menus'
export * from './meteringInterchangeSheet'
export * from './DryTankCertificate'
export * from './CertificateSealInspection'
export * from './laytimeCalculation'
export * from './MarineFreightList'
