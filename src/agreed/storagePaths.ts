/*
 * Turns the key of an upload into its folder and its `modelId`, by means of two tables. The
 * folders are templates, in which `getUploadPath` fills in the company and the current day.
 * Unknown keys don't throw, but give undefined and a warning on the console. The address of the
 * storage is built separately, from a record on the device.
 */
import { formatDate } from '@/utils/dateFormat'
import { readRecord } from '@/utils/deviceStore'

/**
 * The escaped placeholders stay in the text, while `path` is filled in at once: `crew/deploy`
 * gives `saas/${compId}/crew/deploy/${date}/appendix/`.
 */
const inArea = (path: string) => `saas/\${compId}/${path}/\${date}/appendix/`

/**
 * Makes the entries of one group. Keys are joined by dots and folders by slashes, so
 * `procurement.procurementMap.billDetail` leads to `procurement/procurementMap/billDetail`.
 */
const bills = (group: string) =>
  Object.fromEntries(
    ['applDetail', 'enquiryDetail', 'quotesDetail', 'purchasDetail', 'billDetail'].map((bill) => [
      `procurement.${group}.${bill}`,
      inArea(`procurement/${group}/${bill}`),
    ]),
  )

/** The folder in the object storage for each kind of upload. */
const UPLOAD_OSS_KEY_REGISTER: Readonly<Record<string, string>> = {
  test: 'saas/${compId}/home/map/flag/${date}/',
  cloudDisk: 'saas/${compId}/common/appendix/',
  electronicsignature: inArea('crew/electronicsignature'),
  certificate: inArea('crew/certificate'),
  cost: inArea('finance/cost'),
  training: inArea('crew/training'),
  crewLibrary: inArea('crew/crewManagement'),
  interview: inArea('crew/interviewManagement'),
  eval: inArea('crew/evalManagement'),
  deploy: inArea('crew/deploy'),
  notice: inArea('systemSettings/notice'),
  training_demand: inArea('crew/training_demand'),
  training_plan: inArea('crew/training_plan'),
  training_record: inArea('crew/training_record'),
  contract: inArea('crew/contractManagement'),
  changeShifts: inArea('crew/deployManagement'),
  mainPlan: inArea('maintenance/plan'),
  mainReport: inArea('maintenance/report'),
  mainHistory: inArea('maintenance/history'),
  equipmentManagement: inArea('maintenance/equipmentManagement'),
  requisitionVoyage: inArea('shipRepairManagement/voyageRepairManagement/requisition'),
  acceptanceReport: inArea('shipRepairManagement/voyageRepairManagement/acceptance'),
  inspectionReport: inArea('maintenance/inspectionReport'),
  trainingSystemTraining: inArea('crew/trainingManagement/systemTraining'),
  trainingAssessmentTraining: inArea('crew/trainingManagement/assessmentTraining'),
  circularLetter: inArea('system/circularLetter'),
  systemOperation: inArea('system/systemOperation'),
  knowledge: inArea('knowledge/knowledgeDetail'),
  shipSupply: inArea('shipSupply/shipSupplyDetail'),
  project: inArea('shipRepairManagement/voyageRepairManagement/project'),
  stainOil: inArea('oilManagement/stainOil/project'),
  ...bills('procurementSpare'),
  ...bills('procurementMaterial'),
  ...bills('procurementMap'),
  'supply.deviceManual': inArea('supply/deviceManual'),
  'supply.deviceManagement': inArea('supply/deviceManagement'),
  'supply.addPurApply': inArea('supply/addPurApply'),
  'supply.shipDetail': inArea('supply/shipDetail'),
}

export function getUploadPath(key: string, compId?: string): string | undefined {
  // `hasOwn` ignores names that the table inherits, such as `constructor`.
  const template = Object.hasOwn(UPLOAD_OSS_KEY_REGISTER, key) ? UPLOAD_OSS_KEY_REGISTER[key] : undefined
  if (!template) {
    console.warn('OSS-Key不存在!', key)
    return undefined
  }
  // The templates all contain the company, so an empty one is refused too; it would give a folder
  // that starts with `saas//`.
  if (!compId) {
    console.warn('OSS-Key需要传入compId', key)
    return undefined
  }
  // On 5 October 2025, `cost` gives `saas/C1/finance/cost/20251005/appendix/` for company C1. The
  // template of `cloudDisk` has no date and passes the second replacement unchanged.
  return template.replaceAll('${compId}', compId).replaceAll('${date}', formatDate(new Date(), 'yyyyMMdd'))
}

/** The `modelId` for each kind of upload. */
const MODELID_KEY_REGISTER: Readonly<Record<string, string>> = {
  electronicsignature: 'electronicsignature',
  certificate: 'certificate',
  notice: 'notice',
  cloudDisk: 'common',
}

/**
 * Fewer kinds are registered here than for folders: `cost` has a folder, but gives undefined here.
 */
export function getModelId(key: string): string | undefined {
  const id = Object.hasOwn(MODELID_KEY_REGISTER, key) ? MODELID_KEY_REGISTER[key] : undefined
  if (!id) console.warn('model不存在!', key)
  return id
}

export interface OssAccessConfig {
  bucket: string
  endpoint: string
}

export const getOssAccessConfig = (): OssAccessConfig | undefined => readRecord<OssAccessConfig>('ossAccessConfig')

/**
 * Without a record the result is an empty string, not undefined. It doesn't end with a slash, and
 * the folders of `getUploadPath` don't start with one.
 */
export function getOssUrl(): string {
  const config = getOssAccessConfig()
  return config ? `https://${config.bucket}.${config.endpoint}` : ''
}
