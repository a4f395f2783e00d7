import { listOf, type Call, type Data } from '@/api/call'
import { ownCompany } from '@/api/optionList'
import { materialTypeGetTree, spareDeviceGetTree } from '@/api/stores'
import { firstOf } from '@/shared/cells/values'
import { firstShip, optionsOf, treeMenu } from '@/shared/lists/filters'

/** The stock is always that of one ship, at first of the user's first. */
export const oneShip = firstShip()

/** The nodes of one ship. */
export const treeOf = (tree: Call, query: () => object) =>
  optionsOf<Data>('vesselId', async (vesselId) => listOf((await tree({ ...query(), vesselId })).data))

export const devices = treeMenu(
  { deviceId: 'deviceId', deviceTypeId: 'deviceTypeId' },
  {
    title: 'ma.selectEquipment',
    all: 'cg.allDevice',
    nodes: treeOf(spareDeviceGetTree, () => ({ ...ownCompany(), deviceStatusFlag: '1' })),
    text: firstOf('deviceName', 'deviceTypeName'),
  },
)

/** Each of the fields takes the id of the chosen type. */
export const materialTypes = (fields: string[], query = {}) =>
  treeMenu(Object.fromEntries(fields.map((field) => [field, 'maTypeId'])), {
    title: 'ma.selectType',
    all: 'cg.allType',
    nodes: treeOf(materialTypeGetTree, () => ({ ...ownCompany(), ...query })),
    text: 'maTypeName',
  })
