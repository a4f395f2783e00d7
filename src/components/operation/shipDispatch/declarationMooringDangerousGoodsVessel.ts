/*
 * Sets up the list and the detail of the applications to anchor with dangerous goods, both built
 * by voyageDeclaration from this one set of options.
 */
import {
  operationDangerousAnchoringApplyInfoFindInfoById,
  operationDangerousAnchoringApplyInfoGetPageByCondition,
  operationDangerousAnchoringApplyInfoStatusOptions,
} from '@/api/operation/dispatch'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { ports, voyageDeclaration } from './voyageDeclaration'

/**
 * Apart from titles, API calls and names, the options equal those of the north channel application
 * without its extra cell. The ports have a line each, and beside puts the createdBy cells together
 * on one.
 */
export const { list: declarationMooringDangerousGoodsVessel, detail: declarationMooringDangerousGoodsVesselDetail } =
  voyageDeclaration({
    title: 'operation.ApplicationAnchoringDangerousGoodsVessel',
    detailTitle: 'operation.ApplicationAnchoringDangerousGoodsVesselDetail',
    placeholder: 'sea.hint2',
    fetchPage: operationDangerousAnchoringApplyInfoGetPageByCondition,
    fetchRecord: operationDangerousAnchoringApplyInfoFindInfoById,
    statuses: operationDangerousAnchoringApplyInfoStatusOptions,
    opens: 'declarationMooringDangerousGoodsVesselDetail',
    document: 'applyIds',
    portLines: ports,
    createdByLines: [beside(...createdBy())],
    shipName: ['navigation.shipSupply.shipName', 'vesselName'],
  })
