export { MaterialInventory, SpareInventory } from './SpareInventory'
