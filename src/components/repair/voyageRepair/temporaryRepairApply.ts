/*
 * Defines the list of applications for voyage repairs and the screen for one application. The
 * list's cards sum up who applied and when; the detail screen adds the contact, the dock and the
 * hoped-for repair period. Its further tabs, for the repairers asked and the items to repair,
 * appear only if the record has the fields they depend on. Item lines shared with other repair
 * screens come from `itemLines`, so a change there also affects screens outside the voyage
 * repairs.
 */
import {
  repairVoyageApplyStatusOptions,
  repairVoyageRepairApplyInfoGetPageByCondition,
  repairVoyageRepairApplyInfoGetRepairVoyageRepairApplyInfo,
} from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark } from '@/shared/records/sections'
import { enquiredRepairers } from '../enquiredRepairers'
import { oneShip, repairQueue, repairDates, unsorted } from '../filters'
import { category, files, instructions, itemName, itemRemark, quantity, unit } from '../itemLines'

/** The ships' applications for repairs during a voyage. */
export const temporaryRepairApplyList = recordList({
  title: 'navigation.shipSupply.applicationForm',
  fetchPage: repairVoyageRepairApplyInfoGetPageByCondition,
  query: unsorted,
  filters: [
    search('rp.temporaryRepair.applyPlaceHolder'),
    repairQueue,
    oneShip,
    statuses(repairVoyageApplyStatusOptions),
    repairDates('hopeRepairStartDate', 'hopeRepairEnDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['shipRepairManagement.requisitionNumber', 'applicationNo'],
      ['rp.projectItem', 'project'],
      ['cg.applydetails.deptName', 'deptName'],
      beside(
        ['shipRepairManagement.reporter', 'applyUser'],
        ['shipRepairManagement.requisition.repairDate', 'applicationDate'],
      ),
    ],
    status: approvalState(),
  },
  opens: 'temporaryRepairApplyDetail',
})

/**
 * The period shown here, `hopeRepairStartDate` to `hopeRepairEnDate`, has the same field names as
 * the date filter of the list. Files of the application stand below the basics, while files of a
 * single item are a line on that item's card.
 */
export const temporaryRepairApplyDetail = recordDetail({
  title: 'rp.temporaryRepair.applyDetail',
  fetchRecord: repairVoyageRepairApplyInfoGetRepairVoyageRepairApplyInfo,
  histories: operationHistory,
  tabs: [
    basicsTab(
      [
        ['shipRepairManagement.requisitionNumber', 'applicationNo'],
        ['rp.vesselName', 'vesselName'],
        ['login.registerDepartment', 'deptName'],
        ['shipRepairManagement.reporter', 'applyUser'],
        ['shipRepairManagement.requisition.repairDate', 'applicationDate'],
        ['shipRepairManagement.reporterContactInformation', 'contactInfo'],
        ['shipRepairManagement.shipDockingDock', 'shipDocks'],
        ['shipRepairManagement.hopeStartRepairTime', 'hopeRepairStartDate'],
        ['shipRepairManagement.hopeEndRepairTime', 'hopeRepairEnDate'],
      ],
      {
        status: approvalState(),
        after: [remark('remark'), filesCell('appendixFlag')],
      },
    ),
    {
      title: 'rp.repairUnit',
      // Tests the field that holds the enquiries, so an application sent without it has no tab for
      // repairers. An empty array would still pass, as only a missing or otherwise falsy value
      // hides the tab.
      shown: ({ repairShipyardEnquiryInfos }) => !!repairShipyardEnquiryInfos,
      sections: enquiredRepairers(),
    },
    {
      title: 'rp.selfStudy.repairDetails',
      // The test guards the same field that `childCards` reads below, so the two names must change
      // together. An item card pairs short values, category with unit and quantity with files, and
      // keeps the instructions, specification and remark on lines of their own.
      shown: ({ repairVoyageApplyRepairItems }) => !!repairVoyageApplyRepairItems,
      sections: [
        childCards('repairVoyageApplyRepairItems', {
          title: itemName,
          lines: [
            instructions,
            ['bj.deviceManual.deviceId', 'specification'],
            beside(category, unit),
            beside(quantity, files),
            itemRemark,
          ],
        }),
      ],
    },
  ],
})
