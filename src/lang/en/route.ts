import type zh from '../zh/route'
import type { EnglishOf } from '../keys'

export default {
  home: 'Home',
  work: 'Task',
  fun: 'Function',
  user: 'Me',
  message: 'Notify',
  Mapview: 'Vessel Status\u00a0',
  statisticalAnalysis: 'Statistical Analysis',
  quotesDetailMap: 'Quotation Detail',
  spareParts: 'Spare parts management',
  maintenance: 'Maintenance',
  shipRepairManagement: 'Ship repair management',
  shipInformationList: 'Ship Information',
  informationTransfer: 'information transfer',
} satisfies EnglishOf<typeof zh>
