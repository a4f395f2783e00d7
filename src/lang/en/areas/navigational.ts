/*
 * Holds the English texts for requesting navigation information and for taking it into stock. The
 * apply group covers the request and its review, and supply covers the delivery and its storage.
 * Page titles are under route, and quantityOnBoard stands beside both groups.
 */
import type zh from '../../zh/areas/navigational'
import type { EnglishOf } from '../../keys'

/**
 * Both groups have their own placeHolder and their own storage states: allInStorage and
 * allToStorage share a text, as do partInStorage and partToStorage. Reword such pairs together so
 * that a request and its delivery describe the same state alike.
 */
export default {
  route: {
    navigational: 'Navigation',
    navigationalSupply: 'NaviInfo InStore',
    navigationalApply: 'NaviInfo Apply',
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
      applyDetailed: 'Application details',
      buyReason: 'Reason',
    },
    supply: {
      supplyTitle: 'Navigation information for ship',
      placeHolder: 'Please input the number, content, title and acceptance person',
      supplyTime: 'Supply time',
      supplyContent: 'Supplied',
      acceptor: 'Received by',
      toStorage: 'To be put into storage',
      partToStorage: 'Partial warehousing',
      allToStorage: 'All in storage',
      forcedClosure: 'Forced closure',
      supplyDetail: 'Navigation supply',
      ship: 'Ship',
      supplyPlace: 'Place of supply',
      supplyDetailed: 'Items supplied',
      latestVersion: 'Latest edition',
      noSuppliedNum: 'Still to be supplied',
      supplyNum: 'Quantity supplied',
    },
    quantityOnBoard: 'Quantity on board',
  },
} satisfies EnglishOf<typeof zh>
