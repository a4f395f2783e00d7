/*
 * Declares the list of repair applications and the detail screen of one application. The detail
 * first sorts the items by kind and then flattens the key projects, so that the last three tabs
 * can show yard work, outsourced items and the crew's own repairs separately. The status code
 * tested by isEnquired decides whether the enquiry data and the tab with the repairers appear.
 */
import type { Data } from '@/api/call'
import { repairYardApplyInfoGetOneById, repairYardApplyInfoGetPageBy, repairYardApplyStatusOptions } from '@/api/repair'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { search, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { noButtons } from '@/shared/records/screenButtons'
import { operationHistory } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import {
  basicsTab,
  cells,
  childCards,
  filesCell,
  heading,
  lineGroups,
  noticeLine,
  remark,
  when,
} from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { enquiredRepairers } from '../enquiredRepairers'
import { repairQueue, repairDates, shipMenu, unsorted } from '../filters'
import { files, instructions, itemName, itemRemark, quantity, singleItem, unit } from '../itemLines'
import { withItemsByKind, yardWork } from './itemTree'

/** Applications for repairs at a yard. */
export const planRepairSingleProject = recordList({
  title: 'rp.selfStudy.singleProject',
  fetchPage: repairYardApplyInfoGetPageBy,
  query: unsorted,
  filters: [
    search('rp.planRepair.applyPlaceHolder'),
    repairQueue,
    shipMenu,
    statuses(repairYardApplyStatusOptions),
    repairDates('hopeRepairStartDate', 'hopeRepairEnDate'),
  ],
  card: {
    title: 'vesselName',
    lines: [
      ['rp.itemNumber', 'applicationNo'],
      beside(['annualTraining.year', 'applyYear'], ['rp.planRepair.planApproachDate', 'planDate']),
      beside(['knowledge.makeAdult', 'producerName'], ['knowledge.makeDate', 'singleDate']),
    ],
    status: approvalState(),
  },
  opens: 'planRepairSingleProjectDetail',
})

/** Whether yards have been asked for quotations. */
const isEnquired = ({ statusFlag }: Data) => isCode(statusFlag, '13')

/**
 * Two tabs share this card: the flat list of key projects and the own repairs grouped by
 * department. A line added here appears in both, so its field should exist on both kinds of item.
 */
const item = { title: itemName, lines: [...singleItem, itemRemark] }

/**
 * Two fields carry the state of an application. The basics tab prints `status`, while `statusFlag`
 * is compared with a code in isEnquired to choose the parts to show.
 */
export const planRepairSingleProjectDetail = recordDetail({
  title: 'rp.selfStudy.singleProjectDetail',
  fetchRecord: repairYardApplyInfoGetOneById,
  // Removes the department level from the key projects, because their tab shows one plain list of
  // cards. The other fields pass through unchanged.
  transform(data) {
    // This has to run first: the length of `keyProjects` is read below without a null check, so
    // the step relies on getting an array there.
    const application = withItemsByKind(data)
    const { keyProjects } = application
    // Groups with the children [a, b], null and [c] become [a, b, c]. No groups at all give
    // undefined, which hides the tab. Groups that have no children between them give an empty
    // array, which keeps the tab but leaves it without cards. The spread comes first so that the
    // flattened list replaces the grouped one.
    return {
      ...application,
      keyProjects: keyProjects.length ? keyProjects.flatMap(({ children }: Data) => children ?? []) : undefined,
    }
  },
  histories: operationHistory,
  approvalButtons: noButtons,
  tabs: [
    basicsTab(
      [
        ['rp.itemNumber', 'applicationNo'],
        ['rp.vesselName', 'vesselName'],
        ['annualTraining.year', 'applyYear'],
        ['knowledge.makeAdult', 'producerName'],
        ['knowledge.makeDate', 'singleDate'],
        ['rp.planRepair.checkType', 'inspectionCategory'],
        ['rp.planRepair.shipPhone', 'vesselPhone'],
        ['rp.planRepair.planApproachDate', 'planDate'],
      ],
      {
        status: 'status',
        after: [
          remark('remark'),
          filesCell('appendixFlag'),
          heading('rp.planRepair.shipInfo'),
          cells([
            ['shipInformation.typeShip', 'vesselTypeName'],
            ['rp.planRepair.totalLength', 'totalLength'],
            ['rp.planRepair.shapeDepth', 'typeDepth'],
            ['rp.planRepair.shipWidth', 'typeWidth'],
            ['insp.visit.makeDate', 'launchDate'],
            ['rp.planRepair.shipMakePlce', 'shipyard'],
            ['rp.planRepair.host', 'hostOilConsumption'],
            ['rp.planRepair.auxiliaryMachine', 'backUpOilConsumption'],
          ]),
          ...when(isEnquired, [
            heading('rp.planRepair.inquiryInformation'),
            cells([
              ['rp.planRepair.openComparisonMode', 'openWay'],
              ['rp.planRepair.quotationStartTime', 'offerStartDate'],
              ['rp.planRepair.quotationEndTime', 'offerEndDate'],
            ]),
          ]),
        ],
      },
    ),
    {
      title: 'rp.repairUnit',
      // Both conditions are needed: the status must say that yards were asked, and the record must
      // contain the list of enquiries. An empty list still counts as present.
      shown: (application) => isEnquired(application) && !!application.repairShipyardEnquiryInfos,
      // The server doesn't send the repairer's type, so its cell shows "--".
      sections: [noticeLine('rp.planRepair.tip'), ...enquiredRepairers(['rp.planRepair.repairUnitType', () => undefined])],
    },
    {
      title: 'rp.planRepair.factoryRepairProject',
      sections: [
        yardWork({ title: ['shipRepairManagement.engineeringCategory', 'projectType'] }, [
          instructions,
          beside(unit, quantity),
          files,
          itemRemark,
        ]),
      ],
    },
    {
      title: 'rp.temporaryRepair.outsourcingUnit',
      // This tests for presence and not for length, since the transform has already turned a list
      // without groups into undefined. It also protects the reading of `keyProjects.length` in the
      // next line.
      shown: ({ keyProjects }) => !!keyProjects,
      sections: when(({ keyProjects }) => keyProjects.length, [childCards('keyProjects', item)]),
    },
    {
      title: 'rp.planRepair.selfStudyPeoject',
      // Unlike the key projects, the own repairs are not flattened by the transform, so each group
      // still has its department, its number and its `children`. A missing or empty list hides the
      // tab.
      shown: ({ ownRepairs }) => !!ownRepairs?.length,
      sections: [
        lineGroups({
          groups: 'ownRepairs',
          heading: {
            title: ['login.registerDepartment', 'deptName'],
            lines: [['rp.planRepair.selfStudyPeojectNo', 'applyNo']],
          },
          lines: 'children',
          card: item,
        }),
      ],
    },
  ],
})
