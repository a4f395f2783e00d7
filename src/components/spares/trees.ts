import { listOf, type Call, type Data } from '@/api/call'
import { companyParams } from '@/api/optionList'
import { materialTypeGetTree, spareDeviceGetTree } from '@/api/stores'
import { firstOf } from '@/shared/cells/values'
import { firstShip, optionsOf, treeMenu } from '@/shared/lists/filters'

/** The stock is always that of a single ship, at first the user's first one. */
export const oneShip = firstShip()

/** Loads a tree for the chosen ship. */
export const treeOf = (tree: Call, query: () => object) =>
  optionsOf<Data>('vesselId', async (vesselId) => listOf((await tree({ ...query(), vesselId })).data))

export const devices = treeMenu(
  { deviceId: 'deviceId', deviceTypeId: 'deviceTypeId' },
  {
    title: 'ma.selectEquipment',
    all: 'cg.allDevice',
    nodes: treeOf(spareDeviceGetTree, () => ({ ...companyParams(), deviceStatusFlag: '1' })),
    text: firstOf('deviceName', 'deviceTypeName'),
  },
)

/** A choice writes the id of the type into each of the fields. */
export const materialTypes = (fields: string[], query = {}) =>
  treeMenu(Object.fromEntries(fields.map((field) => [field, 'maTypeId'])), {
    title: 'ma.selectType',
    all: 'cg.allType',
    nodes: treeOf(materialTypeGetTree, () => ({ ...companyParams(), ...query })),
    text: 'maTypeName',
  })
