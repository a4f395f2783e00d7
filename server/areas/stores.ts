import { devices, locations, materialStock, materialTypes, spareStock, type StockItem } from '../firm/storeStock'
import type { Kit } from '../kit'
import { ignored, pageOf } from '../pages'

/** Groups nodes under their parents. */
function branches<Node extends object>(nodes: Node[], parentOf: (node: Node) => { id: string; parent: object }) {
  const parents = new Map(nodes.map((node) => [parentOf(node).id, parentOf(node).parent]))
  return [...parents].map(([id, parent]) => ({ ...parent, children: nodes.filter((node) => parentOf(node).id === id) }))
}

const deviceTree = branches(
  devices.map(({ parts: _parts, ...device }) => device),
  ({ deviceTypeId, deviceTypeName }) => ({ id: deviceTypeId, parent: { deviceTypeId, deviceTypeName } }),
)
const materialTree = branches(
  materialTypes.map(({ items: _items, ...type }) => type),
  ({ parentId, parentName }) => ({ id: parentId, parent: { maTypeId: parentId, maTypeName: parentName } }),
)

/** Filters by location and type. A room includes its shelves, and a type its subtypes. */
function within({ locationId, maTypeId, ...query }: Record<string, string>) {
  const isInside = (stock: StockItem) =>
    (!locationId || String(stock.locationId).startsWith(locationId)) &&
    (!maTypeId || [stock.maTypeId, stock.parentId].includes(maTypeId))
  return { isInside, query }
}

const sumOf = (quantities: number[]) => quantities.reduce((sum, quantity) => sum + quantity, 0)

/** The stock before and after a period, and the quantities added and taken in it. */
function movedIn(stock: StockItem, start = '', end = '') {
  const last = end || '9999'
  const later = stock.moves.filter(({ date }) => date > last)
  const moved = stock.moves.filter(({ date }) => date >= start && date <= last).map(({ quantity }) => quantity)
  const instoreQuantity = sumOf(moved.filter((quantity) => quantity > 0))
  const outstoreQuantity = -sumOf(moved.filter((quantity) => quantity < 0))
  const endQuantity = stock.storeQuantity - sumOf(later.map(({ quantity }) => quantity))
  return {
    beginQuantity: endQuantity - instoreQuantity + outstoreQuantity,
    instoreQuantity,
    outstoreQuantity,
    endQuantity,
  }
}

const figures = ['beginQuantity', 'instoreQuantity', 'outstoreQuantity', 'endQuantity'] as const

/** The stock of each ship, and how it changed. */
export default function ({ read }: Kit) {
  const stores = [
    { stock: spareStock, set: '/supplySparepartStoreInfoSet', statistics: '/supplySparepartStoreStatistics' },
    { stock: materialStock, set: '/supplyMaterielStoreInfoSet', statistics: '/supplyMaterielStoreStatistics' },
  ]
  /** All sample items are in use, so these parameters don't filter. */
  const customFilters = { deviceStatusFlag: ignored, isImpa6: ignored, queryType: ignored, appType: ignored }
  for (const { stock, set, statistics } of stores) {
    read(`${set}/query/selectPage`, (call) => {
      const { isInside, query } = within(call.query)
      return pageOf(stock.filter(isInside), query, { customFilters })
    })

    const moved = ({ startDate, endDate, ...params }: Record<string, string>) => {
      // The statistics of materials send the type as `deviceId` too.
      const { isInside, query } = within(params.maTypeId ? { ...params, deviceId: '' } : params)
      return { rows: stock.filter(isInside).map((item) => ({ ...item, ...movedIn(item, startDate, endDate) })), query }
    }
    read(`${statistics}/query/getPage`, (call) => {
      const { rows, query } = moved(call.query)
      return pageOf(rows, query)
    })
    read(`${statistics}/query/getTotal`, (call) => {
      const { rows, query } = moved(call.query)
      const { records } = pageOf(rows, { ...query, currentPage: '1', pageSize: String(rows.length) })
      const items = records as ReturnType<typeof movedIn>[]
      return [{ id: 'all', ...Object.fromEntries(figures.map((name) => [name, sumOf(items.map((row) => row[name]))])) }]
    })
  }

  const trees = {
    supplySparepartDevice: deviceTree,
    supplyMaterielType: materialTree,
    supplySparepartLocation: locations,
    supplyMaterielLocation: locations,
  }
  for (const [path, tree] of Object.entries(trees)) {
    // Without a ship there is no tree, because each ship has its own.
    read(`/${path}/query/getTree`, ({ query }) => (query.vesselId ? tree : []))
  }
}
