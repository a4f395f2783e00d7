import { menu } from '@/shared/menus/menu'

export const SparesMenu = menu({
  title: 'funs.funBJGL',
  cells: [
    ['sparesSupplement.sparePartsApplication', 'SparesApply', 'SpaSparepartAppl-Review', { icon: 'forms' }],
    ['sparesSupplement.sparePartsShip', 'SparesInStore', 'SupplySparepartInStoreInfo-Review', { icon: 'received' }],
    ['sparesSupplement.spDelivery', 'SparesDelivery', 'SupplySparepartOutStoreInfo-Review', { icon: 'issued' }],
    [
      'sparesSupplement.sparePartsInventory',
      'SpareInventory',
      'SupplySparepartStoreInfoSet-SelectPage',
      { icon: 'box' },
    ],
    [
      'sparesSupplement.sparePartsInventoryVerification',
      'SpareInventoryVerification',
      'SupplySparepartCheckStoreInfo-Review',
      { icon: 'counted' },
    ],
    [
      'sparesSupplement.sparePartsspStatisticsAnalysis',
      'SpareStatistics',
      'SupplySparepartStoreStatistics-Review',
      { icon: 'figures' },
    ],
  ],
})

export const MaterialMenu = menu({
  title: 'funs.funWLGL',
  cells: [
    ['ma.materialAppl', 'MaterialApply', 'MaterielAppl-Review', { icon: 'forms' }],
    ['ma.materialShip', 'MaterialInStore', 'SupplyMaterielInStoreInfo-Review', { icon: 'received' }],
    [
      'materialSupplement.materialDelivery',
      'MaterialInDelivery',
      'SupplyMaterielOutStoreInfo-Review',
      { icon: 'issued' },
    ],
    ['ma.maInventory', 'MaterialInventory', 'SupplyMaterielStoreInfoSet-SelectPage', { icon: 'box' }],
    ['ma.maInventoryVerification', 'MaterialInventoryVerification', 'MaterialCheckInfo-Review', { icon: 'counted' }],
    ['ma.maInventoryStatistics', 'MaterialStatistics', 'SupplyMaterielStoreStatistics-Review', { icon: 'figures' }],
  ],
})
