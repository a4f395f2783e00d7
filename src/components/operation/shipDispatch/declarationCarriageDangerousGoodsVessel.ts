/*
 * Sets up the list and the detail for declaring dangerous goods on board, with voyageDeclaration
 * building both from the settings that differ between such declarations.
 */
import {
  operationShipDangerousApplyInfoFindInfoById,
  operationShipDangerousApplyInfoGetPageByCondition,
  operationShipDangerousApplyInfoStatusOptions,
} from '@/api/operation/dispatch'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { ports, voyageDeclaration } from './voyageDeclaration'

/**
 * The document goes by applyId here, but by applyIds in the two sister declarations. The layout is
 * turned round as well: the ports share a line and the createdBy cells have one each.
 */
export const { list: declarationCarriageDangerousGoodsVessel, detail: declarationCarriageDangerousGoodsVesselDetail } =
  voyageDeclaration({
    title: 'operation.DeclarationCarriageDangerousGoodsVessel',
    detailTitle: 'operation.DeclarationCarriageDangerousGoodsVesselDetail',
    placeholder: 'operation.remark51',
    fetchPage: operationShipDangerousApplyInfoGetPageByCondition,
    fetchRecord: operationShipDangerousApplyInfoFindInfoById,
    statuses: operationShipDangerousApplyInfoStatusOptions,
    opens: 'declarationCarriageDangerousGoodsVesselDetail',
    all: '3',
    document: 'applyId',
    portLines: [beside(...ports)],
    createdByLines: createdBy(),
    shipName: ['navigation.application.shipName', 'vesselName'],
  })
