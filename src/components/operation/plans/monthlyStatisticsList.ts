import { operationMonthlyStatisticsGetPage } from '@/api/operation/plans'
import { asSent } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { grid } from '@/shared/records/sections'
import { voyageFilters } from './filters'

/** What each voyage carried, lost on the way and earned. */
export const monthlyStatisticsList = figuresTable({
  title: 'operation.monthlyStatistics',
  page: operationMonthlyStatisticsGetPage,
  query: { statusFlagArr: '1' },
  filters: voyageFilters,
  panels: [
    {
      title: ['word.ship', asSent('vesselName')],
      // A ship has a panel for each voyage.
      aside: 'voyageNum',
      sections: [
        grid(
          [
            ['word.voyage', 'voyageNum'],
            ['operation.settlementMonth', 'settlementMonth'],
            ['operation.actualMonth', 'actualMonth'],
            ['operation.portOfOrigin', 'startPort'],
            ['word.loadingPort', 'loadingPort'],
            ['word.dischargePort', 'unloadingPort'],
            ['operation.voyageStartDate', 'voyageStartDate'],
            ['operation.oilLoadingDate', 'oilFillingDate'],
            ['operation.voyageEndDate', 'voyageEndDate'],
            ['word.businessType', 'businessType'],
            ['operation.cargoType', 'cargosType'],
            ['operation.quantityShipped', 'originalHairVolume'],
            ['operation.figureAfterLoading', 'shipVolumeAfter'],
            ['operation.figureBeforeDischarge', 'shipVolumeBefore'],
            ['operation.quantityReceived', 'actualYield'],
            ['operation.loadingDifference', 'poorCargo'],
            ['operation.loadingDifferenceRate', 'cargoMarginRatePoor'],
            ['operation.shipsFigureDifference', 'boatBoardPoorCargo'],
            ['operation.shipsFigureDifferenceRate', 'cargoMarginRateBoatBoard'],
            ['operation.dischargeDifference', 'poorUnloadingCargo'],
            ['operation.dischargeDifferenceRate', 'cargoMarginRatePoorUnloading'],
            ['operation.totalDifference', 'totalError'],
            ['operation.totalDifferenceRate', 'cargoMarginRateTotalError'],
          ],
          { columns: 3 },
        ),
        grid(
          [
            ['operation.distanceInBallast', asSent('noLoad')],
            ['operation.distanceLaden', asSent('cargo')],
            ['word.total', asSent('totalMileage')],
          ],
          { heading: 'operation.distance', columns: 3 },
        ),
        grid(
          [
            ['operation.turnoverInThousands', 'thousandTurnover'],
            ['operation.turnoverInTenThousands', 'tenThousandTurnover'],
            ['operation.freightRate', 'freightRate'],
            ['operation.freightWithoutTax', 'shippingFeeWithoutTax'],
            ['operation.portCharges', 'disbursementFee'],
            ['word.demurrage', 'demurrage'],
            ['operation.excessLoss', 'excessLoss'],
            ['operation.otherAdjustments', 'otherAdjustments'],
            ['operation.incomeWithoutTax', 'shippingIncomeWithoutTax'],
            ['word.total', 'totalIncomeWithoutTax'],
            ['operation.settlementStatus', 'settlementStatus'],
            ['operation.operatingStatus', 'operationStatus'],
          ],
          { columns: 3 },
        ),
        grid([['operation.consignor', 'consignor']], { columns: 1 }),
      ],
    },
  ],
})
