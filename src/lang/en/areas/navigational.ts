import type zh from '../../zh/areas/navigational'
import type { EnglishOf } from '../../keys'

export default {
  bj: {
    deviceManual: {
      vesselQuantity: 'Quantity on board',
    },
  },
  route: {
    navigational: 'Navigation',
    navigationalSupply: 'NaviInfo InStore',
  },
  navigational: {
    apply: {
      placeHolder: 'Please input the application number, application content, title and applicant',
      applyContent: 'Applied for',
      allInStorage: 'All in storage',
      passed: 'It has passed the preliminary examination',
      abandonment: 'obsolete',
      return: 'Returned, to be modified',
      examine: 'To be reviewed',
      partInStorage: 'Partial warehousing',
      applyDetail: 'Navigation information application form details',
      ship: 'Ship',
      applyDetailed: 'Application details',
      imgNum: 'Chart No.',
      shipEdition: 'Edition on board',
      latestVersion: 'Latest edition',
      applyEdition: 'Edition requested',
      buyReason: 'Reason',
    },
    supply: {
      supplyTitle: 'Navigation information for ship',
      placeHolder: 'Please input the number, content, title and acceptance person',
      supplyTime: 'Supply time',
      supplyContent: 'Supplied',
      supplyNo: 'Supply No.',
      supplyDate: 'Date supplied',
      acceptor: 'Received by',
      toStorage: 'To be put into storage',
      partToStorage: 'Partial warehousing',
      allToStorage: 'All in storage',
      forcedClosure: 'Forced closure',
      supplyDetail: 'Navigation supply',
      ship: 'Ship',
      supplyPlace: 'Place of supply',
      supplyDetailed: 'Items supplied',
      imgNum: 'Chart No.',
      shipEdition: 'Edition on board',
      latestVersion: 'Latest edition',
      applyEdition: 'Edition requested',
      noSuppliedNum: 'Still to be supplied',
      savePlace: 'Kept at',
      supplyNum: 'Quantity supplied',
    },
  },
} satisfies EnglishOf<typeof zh>
