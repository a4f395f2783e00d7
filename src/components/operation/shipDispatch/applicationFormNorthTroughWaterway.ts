/*
 * Sets up the list and the detail of the applications for the north channel by handing
 * voyageDeclaration the API calls, labels and cells that are particular to them.
 */
import {
  operationNorthChannelApplyInfoFindInfoById,
  operationNorthChannelApplyInfoGetPageByCondition,
  operationNorthChannelApplyInfoStatusOptions,
} from '@/api/operation/dispatch'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { ports, voyageDeclaration } from './voyageDeclaration'

/**
 * Both screens come from one call and are renamed here; opens must match the new name of detail.
 * Only this declaration passes more, for the importExport cell.
 */
export const { list: applicationFormNorthTroughWaterway, detail: applicationFormNorthTroughWaterwayDetail } =
  voyageDeclaration({
    title: 'operation.ApplicationFormNorthTroughWaterway',
    detailTitle: 'operation.ApplicationFormNorthTroughWaterwayDetail',
    placeholder: 'sea.hint2',
    fetchPage: operationNorthChannelApplyInfoGetPageByCondition,
    fetchRecord: operationNorthChannelApplyInfoFindInfoById,
    statuses: operationNorthChannelApplyInfoStatusOptions,
    opens: 'applicationFormNorthTroughWaterwayDetail',
    document: 'applyIds',
    portLines: ports,
    createdByLines: [beside(...createdBy())],
    shipName: ['navigation.shipSupply.shipName', 'vesselName'],
    more: [['operation.remark52', 'importExport']],
  })
