/*
 * Declares the menu screens for spare parts and for materials. Both list six cells in the same
 * order of icons, from forms to figures, so a cell in one menu has its counterpart at the same
 * place in the other. Each cell ties a title to the route it opens and to a `key`.
 */
import { menuScreen } from '@/shared/menus/menuScreen'

/**
 * The keys follow no strict pattern: most end in -Review, but the inventory cell has -SelectPage.
 * A new one can't be derived from the route's name.
 */
export const SparesMenu = menuScreen({
  title: 'funs.funBJGL',
  cells: [
    { title: 'sparesSupplement.sparePartsApplication', opens: 'SparesApply', key: 'SpaSparepartAppl-Review', icon: 'forms' },
    {
      title: 'sparesSupplement.sparePartsShip',
      opens: 'SparesInStore',
      key: 'SupplySparepartInStoreInfo-Review',
      icon: 'received',
    },
    {
      title: 'sparesSupplement.spDelivery',
      opens: 'SparesDelivery',
      key: 'SupplySparepartOutStoreInfo-Review',
      icon: 'issued',
    },
    {
      title: 'sparesSupplement.sparePartsInventory',
      opens: 'SpareInventory',
      key: 'SupplySparepartStoreInfoSet-SelectPage',
      icon: 'box',
    },
    {
      title: 'sparesSupplement.sparePartsInventoryVerification',
      opens: 'SpareInventoryVerification',
      key: 'SupplySparepartCheckStoreInfo-Review',
      icon: 'counted',
    },
    {
      title: 'sparesSupplement.sparePartsspStatisticsAnalysis',
      opens: 'SpareStatistics',
      key: 'SupplySparepartStoreStatistics-Review',
      icon: 'figures',
    },
  ],
})

/**
 * Despite the "In" in its name, MaterialInDelivery is the counterpart of SparesDelivery: its key
 * has OutStoreInfo and its icon is `issued`.
 */
export const MaterialMenu = menuScreen({
  title: 'funs.funWLGL',
  cells: [
    { title: 'ma.materialAppl', opens: 'MaterialApply', key: 'MaterielAppl-Review', icon: 'forms' },
    { title: 'ma.materialShip', opens: 'MaterialInStore', key: 'SupplyMaterielInStoreInfo-Review', icon: 'received' },
    {
      title: 'materialSupplement.materialDelivery',
      opens: 'MaterialInDelivery',
      key: 'SupplyMaterielOutStoreInfo-Review',
      icon: 'issued',
    },
    { title: 'ma.maInventory', opens: 'MaterialInventory', key: 'SupplyMaterielStoreInfoSet-SelectPage', icon: 'box' },
    {
      title: 'ma.maInventoryVerification',
      opens: 'MaterialInventoryVerification',
      key: 'MaterialCheckInfo-Review',
      icon: 'counted',
    },
    {
      title: 'ma.maInventoryStatistics',
      opens: 'MaterialStatistics',
      key: 'SupplyMaterielStoreStatistics-Review',
      icon: 'figures',
    },
  ],
})
