export {
  entrustedInspectionMenu,
  goodsManagementMenu,
  internationalFreightMenu,
  internationalMenu,
  metrologicalManagementMenu,
  qualityControlMenu,
  voyageSettlementMenu,
} from '../menus'
export * from './abnormalSituationReport'
export * from './CargoDocuments'
export * from './CertificateSealInspection'
export * from './CleanCertificate'
export * from './CleaningRecords'
export * from './commissionsCommodityInspection'
export * from './ConfirmationMeasurementRecordOilySewage'
export * from './DryTankCertificate'
export * from './inspectionCompanies'
export * from './laytimeCalculation'
export * from './MarineFreightList'
export * from './meteringInterchangeSheet'
export * from './SamplingRecord'
export * from './ShipShoreDocumentHandover'
export * from './veftab'
export * from './voyageInstruction'
export * from './VoyageTransportObtainingDocumentationReport'
