import { askedOnce } from './askedOnce'
import { reads, type Call, type Data } from './call'
import { bilingual, ownCompany } from './optionList'
import { customDropDownCustomDropDown } from './shared'

const stores = (resource: string, operation: string): Call => reads(`/supply${resource}/query/${operation}`)

// The spare-part store of a ship

export const spareInventoryGetPage = stores('SparepartStoreInfoSet', 'selectPage')
export const spareDeviceGetTree = stores('SparepartDevice', 'getTree')
export const spareLocationGetTree = stores('SparepartLocation', 'getTree')

// The material store of a ship

export const materialInventoryGetPage = stores('MaterielStoreInfoSet', 'selectPage')
export const materialTypeGetTree = stores('MaterielType', 'getTree')
export const materialLocationGetTree = stores('MaterielLocation', 'getTree')

const dropDowns = askedOnce<Data[]>(customDropDownCustomDropDown)

/** The name of a unit in which spare parts are counted. */
export function spareUnit(key: unknown): string | undefined {
  const units = dropDowns({ ...ownCompany(), constCode: 'SPAREPART_MEASUREMENT_UNIT' })
  const unit = units?.find(({ constKey }) => constKey === key)
  return unit && (bilingual('constValue')(unit) as string)
}
