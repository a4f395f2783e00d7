/*
 * Configures a list of certificates across seafarers, with filters for ship, crew status,
 * certificate status, dispatch company and kind of certificate. It names no screen to open, so the
 * card itself has to carry what the user needs, including the attached file and the Validity cell
 * at its end. The two preset filters are returned by functions, while the company and certificate
 * filters start from an empty object.
 */
import {
  certificateParameterOptions,
  crewCertificateStatusOptions,
  crewOnShipStatusOptions,
  crewSeafarerCertificateInfoGetPageBySefarerCertificate,
  dispatchServicerOptions,
} from '@/api/crew'
import { shipOptions } from '@/api/shared'
import { t } from '@/lang'
import { fileLink } from '@/shared/cells/fileLink'
import { beside } from '@/shared/cells/lines'
import { chips, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { Validity } from './validity'

/** The certificates of seafarers. At first, only certificates that expire soon and belong to seafarers on board. */
export const CrewCertList = recordList({
  title: 'crewManage.title.certManage',
  fetchPage: crewSeafarerCertificateInfoGetPageBySefarerCertificate,
  filters: [
    search('crewManage.crewCert.placeHolder'),
    menu('vesselIds', shipOptions),
    menu('crewStatusKey', crewOnShipStatusOptions, { initial: () => '1' }),
    menu('statusStatus', crewCertificateStatusOptions, { initial: () => 'EARLYWARNING' }),
    chips('ownedOutCompIds', 'crewManage.crewCert.dispatchCompany', dispatchServicerOptions, { initial: {} }),
    chips('certificateId', 'crewManage.crewCert.allCert', certificateParameterOptions, { initial: {} }),
  ],
  card: {
    // Only the two listed states give a badge; any other key finds no entry and yields undefined.
    // String() makes a missing statusKey a harmless lookup of 'undefined'. The table is built at
    // each call, so its texts follow the current language.
    badge: ({ statusKey }) =>
      ({
        EARLYWARNING: { text: t('crewManage.crewCert.statusWarn'), color: '#f5a623' },
        OVERDUE: { text: t('crewManage.crewCert.statusAfter'), color: '#fc6666' },
      })[String(statusKey)],
    title: 'seafarerName',
    colon: '：',
    lines: [
      ['crewManage.crewCert.onShip', 'vesselName'],
      ['crewManage.crewCert.foreignCompany', 'ownedOutCompName'],
      ['crewManage.cert.crtName', 'certificateName'],
      ['crewManage.cert.crtCoding', 'certificateNo'],
      beside(['crewManage.crewCert.expiryDate', 'expireDate'], fileLink('crewManage.common.file', 'fileAddress', 'fileNum')),
      ['crewManage.common.remarks', 'remark'],
      Validity,
    ],
  },
})
