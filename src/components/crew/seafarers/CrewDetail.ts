/*
 * Shows one seafarer as a read-only record with tabs. The seafarerId in the address drives
 * everything: the route guard demands it, params hands it to the request, and the record that
 * comes back fills the first tab. That tab consists of a header component and three panels for
 * personal data, contact and education. The further tabs come from seafarerTabs and follow in the
 * order given there. Permissions decide which tabs are shown, not whether the screen opens.
 */
import type { RouteLocation } from 'vue-router'
import type { Data } from '@/api/call'
import { crewSeafarerInfoGetSeafarerBySeafarerId } from '@/api/crew'
import { numeric, joined } from '@/shared/cells/values'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { cells, panels } from '@/shared/records/sections'
import { isHaveRule } from '@/utils/permissions'
import SeafarerHeader from './SeafarerHeader.vue'
import { seafarerTabs } from './seafarerTabs'

/** The server sends an age such as "35.0". */
const age = ({ seafarerAge }: Data) => Number.parseFloat(seafarerAge)

/** One seafarer. Most tabs need a permission of their own. */
const seafarer = recordDetail({
  title: 'crewManage.library.crewDetail',
  // Takes only the id from the address and drops its other parameters. The guard below has already
  // turned away an address in which the id is missing or empty, so a screen opened through the
  // router starts with one.
  params: ({ seafarerId }) => ({ seafarerId }),
  fetchRecord: crewSeafarerInfoGetSeafarerBySeafarerId,
  ...readOnly,
  tabs: [
    {
      title: 'crewManage.common.basicInfo',
      // Asked through a function, so the stored permissions are read when the tabs are worked out
      // and not when the module loads. The tests rely on this: they import the screen once and
      // then store a different permission for each row.
      shown: () => isHaveRule('BasicInfo-Review'),
      sections: [
        { component: SeafarerHeader },
        panels([
          {
            title: 'crewManage.basic.personalInformation',
            sections: [
              cells([
                ['common.name', 'seafarerName'],
                ['crew.crewLibrary.proposedPosition', 'applyDutyName'],
                ['crew.crewLibrary.fileNumber', 'seafarerNumber'],
                ['crewManage.basic.idNumber', 'seafarerIdNo'],
                ['crewManage.library.birthday', 'birthday'],
                ['crewManage.basic.age', age],
                ['crewManage.basic.gender', 'seafarerSexValue'],
                ['crewManage.basic.nationality', 'nationalityValue'],
                ['crewManage.basic.nativePlace', joined(' ', 'placeOfOriginProvValue', 'placeOfOriginCityValue')],
                ['crew.crewLibrary.registeredResidenceType', 'residenceType'],
                ['crewManage.basic.national', 'nation'],
                ['crewManage.basic.height', 'height'],
                ['crewManage.basic.weight', 'weight'],
                ['crewManage.basic.footwearSize', 'shoeSize'],
                ['crewManage.basic.uniformNo', 'suitSize'],
                ['crewManage.basic.maritalStatus', 'marriageStatusValue'],
                ['crew.crewLibrary.chirdrenNum', numeric('childNum')],
                ['crewManage.basic.bloodType', 'bloodValue'],
                ['crewManage.basic.politicsStatus', 'politicalValue'],
                ['crewManage.basic.stateOfHealth', 'healthy'],
                ['crewManage.basic.crewType', 'seafarerTypeValue'],
                ['crewManage.basic.foreignCompany', 'ownedOutCompName'],
                ['salaryInfo.applicableShip', 'useVesselValue'],
                ['crew.crewLibrary.safetyRecord', 'safetyRecord'],
                ['crew.crewLibrary.bonusPenalty', 'rewardsPunishments'],
              ]),
            ],
          },
          {
            title: 'crewManage.basic.contact',
            sections: [
              cells([
                ['login.phoneNumber', 'mobilePhone'],
                ['crewManage.basic.qqWeChat', 'qqWechat'],
                ['crewManage.basic.email', 'email'],
                ['crewManage.basic.postalCode', 'postCode'],
                ['crewManage.basic.homeAddress', 'homeAddress'],
                ['crew.basic.idCradPlace', 'censusRegister'],
              ]),
            ],
          },
          {
            title: 'crewManage.basic.educationSituation',
            sections: [
              cells([
                ['crewManage.basic.graduateInstitutions', 'school'],
                ['crew.basic.educationalSystem', 'schoolSystem'],
                ['crewManage.basic.educationBackground', 'educationValue'],
                ['crewManage.basic.degreeNumber', 'educationCertNo'],
                ['crew.basic.admissionTime', 'enrollmentDate'],
                ['crew.basic.closingTime', 'graduationDate'],
                ['crewManage.basic.professional', 'major'],
                ['crewManage.basic.englishLevel', 'englishLevel'],
              ]),
            ],
          },
        ]),
      ],
    },
    ...seafarerTabs,
  ],
})

/** Without a seafarer's id, the tabs would list the bank accounts of all seafarers, so such an address doesn't open. */
const beforeRouteEnter = ({ query }: RouteLocation, from: RouteLocation) =>
  !!query.seafarerId || (from.matched.length ? false : '/home')

/**
 * Object.assign adds the guard to the component itself and returns that same object, which is
 * where Vue Router looks for beforeRouteEnter. A guard already set by recordDetail would be
 * replaced. The result steers the navigation: '/crew?seafarerId=7' gives true and opens, while
 * '/crew' from '/list' gives false and stays there. As the very first address, '/crew' comes from
 * a start location that matches no route, so from.matched is empty and the guard returns '/home';
 * cancelling there would leave the user without a screen.
 */
export const CrewDetail = Object.assign(seafarer, { beforeRouteEnter })
