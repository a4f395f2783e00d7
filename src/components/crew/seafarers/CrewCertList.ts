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
import { chips, menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { Validity } from './validity'

/** Not sent until it is chosen. */
const start = {}

/** The certificates of all seafarers; at first, those on board that run out soon. */
export const CrewCertList = recordList({
  title: 'crewManage.title.certManage',
  page: crewSeafarerCertificateInfoGetPageBySefarerCertificate,
  filters: [
    search('crewManage.crewCert.placeHolder'),
    menu('vesselIds', shipOptions),
    menu('crewStatusKey', crewOnShipStatusOptions, { start: () => '1' }),
    menu('statusStatus', crewCertificateStatusOptions, { start: () => 'EARLYWARNING' }),
    chips('ownedOutCompIds', 'crewManage.crewCert.dispatchCompany', dispatchServicerOptions, { start }),
    chips('certificateId', 'word.certificateType', certificateParameterOptions, { start }),
  ],
  card: {
    badge: ({ statusKey }) =>
      ({
        EARLYWARNING: { text: t('crewManage.crewCert.statusWarn'), color: '#f5a623' },
        OVERDUE: { text: t('word.expired'), color: '#fc6666' },
      })[String(statusKey)],
    title: 'seafarerName',
    colon: '：',
    lines: [
      ['crewManage.evaluation.whereShip', 'vesselName'],
      ['crewManage.crewCert.dispatchCompany', 'ownedOutCompName'],
      ['crewManage.cert.crtName', 'certificateName'],
      ['word.certificateNo', 'certificateNo'],
      [['word.expiryDate', 'expireDate'], fileLink('word.files', 'fileAddress', 'fileNum')],
      ['word.remarks', 'remark'],
      Validity,
    ],
  },
})
