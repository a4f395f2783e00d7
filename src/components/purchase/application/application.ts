/*
 * Holds what the applications for materials, spare parts and charts have in common. One builder
 * makes the list, the other the detail screen, and each caller adds its titles, server calls and
 * cells. A tapped row hands its `applId` to the detail screen as `id` in the route's query, and
 * the detail screen sends it back to the server as `applId`.
 */
import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { beside, type Cell } from '@/shared/cells/lines'
import { codeText } from '@/shared/cells/values'
import { departmentMenu } from '@/shared/lists/filters'
import { noButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark } from '@/shared/records/sections'
import type { PageResult } from '@/utils/request'
import { toBill, type Chain } from '../chains'
import { goods, hasGoods } from '../goods'
import { applicationHistory } from '../histories'
import { purchaseList, shipMenu } from '../purchaseList'

/**
 * `type` is taken out and sent within the query, while the other fields go to `purchaseList` as
 * they are.
 */
interface ApplicationList {
  title: MessageKey
  fetchPage: Call<PageResult>
  /** The server's name for this kind of application. */
  type: string
}

/** The list of purchase applications from ships and departments. */
export const applicationList = (chain: Chain, { type, ...list }: ApplicationList): Component =>
  purchaseList({
    ...list,
    search: 'cg.spApply.placeHolder',
    filters: [shipMenu, departmentMenu()],
    query: { status: '', queryType: '1', isLandBased: '1', searchSource: 'SQ', type },
    card: {
      title: 'title',
      lines: [
        ['cg.oilPurchase.vesselName', 'vesselName'],
        ['bj.apply.sparepartNo', 'applNo'],
        ['cg.sparePurchase.applyContent', 'deviceName'],
        beside(['bj.apply.applUserName', 'applUserName'], ['cg.oilPurchase.makeDate', 'makeDate']),
      ],
      status: ['cg.oilPurchase.status', 'statusName'],
    },
    opens: toBill(chain, '0', 'applId'),
  })

interface Application {
  title: MessageKey
  fetchRecord: Call<Data>
  /** The cells after the applicant and the date. */
  terms: Cell[]
  /**
   * The card of one line of goods. The heading of its group comes from the chain instead.
   */
  line: Card
}

/**
 * The three kinds of application share this cell, but spare parts show it under a different label.
 */
export const applicationType = codeText('APPL_TYPE', 'applTypeId')

/** An application, the first bill of a chain. Nobody approves it here. */
export const application = ({ heading }: Chain, { title, fetchRecord, terms, line }: Application): Component =>
  recordDetail({
    title,
    fetchRecord,
    // The reverse of `toBill`: a row with `applId` 'A1' opens the route with `id` 'A1', and this
    // requests `applId` 'A1'. Change both together.
    params: ({ id }) => ({ applId: id }),
    histories: applicationHistory,
    approvalButtons: noButtons,
    tabs: [
      basicsTab(
        [
          ['bj.apply.sparepartNo', 'applNo'],
          ['wb.plan.vesselName', 'vesselName'],
          ['login.registerDepartment', 'deptName'],
          ['bj.apply.applUserName', 'applUserName'],
          ['bj.apply.makeDate', 'applOperateDate'],
          ...terms,
        ],
        { title: 'common.basicInfo', after: [remark('remark'), filesCell('appendixId', 'common.appends')] },
      ),
      { title: 'cg.materialPurchase.purchaseDetail', shown: hasGoods, sections: [goods(heading, line)] },
    ],
  })
