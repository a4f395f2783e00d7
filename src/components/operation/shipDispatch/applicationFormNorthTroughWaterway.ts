import {
  operationNorthChannelApplyInfoFindInfoById,
  operationNorthChannelApplyInfoGetPageByCondition,
  operationNorthChannelApplyInfoStatusOptions,
} from '@/api/operation/dispatch'
import { maker } from '@/shared/cells/whoAndWhen'
import { ports, voyageDeclaration } from './voyageDeclaration'

export const { list: applicationFormNorthTroughWaterway, detail: applicationFormNorthTroughWaterwayDetail } =
  voyageDeclaration({
    title: 'operation.ApplicationFormNorthTroughWaterway',
    detailTitle: 'operation.ApplicationFormNorthTroughWaterwayDetail',
    placeholder: 'word.shipOrAuthor',
    page: operationNorthChannelApplyInfoGetPageByCondition,
    record: operationNorthChannelApplyInfoFindInfoById,
    statuses: operationNorthChannelApplyInfoStatusOptions,
    opens: 'applicationFormNorthTroughWaterwayDetail',
    document: 'applyIds',
    portLines: ports,
    makerLines: [maker()],
    status: 'statusFlagName',
    more: [['operation.importExport', 'importExport']],
  })
