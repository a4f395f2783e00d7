/** The documents of the sample firm's safety management system. */
import { sampleDocument, fileById } from '../files'
import type { Row } from '../kit'
import { daysFromToday, departments, many, people } from './fleet'

/**
 * The remainder lets an index run past the end of the list and start again with the first person.
 * The index must not be negative, because a negative remainder finds nobody.
 */
export const personAt = (index: number): string => people[index % people.length]!.name

/**
 * This is a file id. `documents` stores it as it is in `appendix`, but passes it through `pathOf`
 * for `filePath`.
 */
const manual = sampleDocument('体系文件.pdf', 'Safety management system')
export const form = sampleDocument('船舶表单.pdf', 'Form of the safety management system')
export const pathOf = (file: string): string => fileById(file).appendixPath

/**
 * A tree of folders. A folder without subfolders has an empty `childList`, not a missing one.
 */
interface Type {
  folderId: string
  fileName: string
  childList: Type[]
}

const type = (folderId: string, fileName: string, childList: Type[] = []): Type => ({ folderId, fileName, childList })

/**
 * Documents lie only in folders without subfolders, so PR, PR1 and FM have no entry in `titles`.
 */
export const types: Type[] = [
  type('SM', '安全管理手册'),
  type('PR', '程序文件', [
    type('PR1', '船舶操作程序', [type('PR11', '甲板操作'), type('PR12', '轮机操作'), type('PR13', '货油操作')]),
    type('PR2', '应急程序'),
    type('PR3', '人员管理程序'),
  ]),
  type('FM', '记录表单', [type('FM1', '船舶表单'), type('FM2', '岸基表单')]),
]

/**
 * The keys are folder ids from `types`. A title's position sets its upload date, its uploader and
 * how many former versions it has, so a new title in the middle changes those after it. In FM2 the
 * position also selects the department, so that list can't be longer than `departments`.
 */
const titles: Record<string, string[]> = {
  SM: ['安全管理手册', '公司安全与环保方针', '船长职责与权限'],
  PR11: ['系泊作业须知', '锚泊值班须知', '进入封闭处所程序', '舷梯与引水梯使用须知'],
  PR12: ['主机备车程序', '燃油转换程序', '油水分离器操作须知'],
  PR13: ['装货前准备程序', '惰性气体系统操作须知', '洗舱作业程序'],
  PR2: ['碰撞应急程序', '火灾应急程序', '人员落水应急程序', '溢油应急程序', '弃船程序'],
  PR3: ['船员上船熟悉程序', '休息时间管理规定'],
  FM1: ['开航前检查表', '封闭处所进入许可证', '热工作业许可证', '船岸安全检查表', '救生设备月度检查表', '应急演习记录', '垃圾处理记录'],
  FM2: ['内部审核检查表', '管理评审记录', '船舶访问报告'],
}

/**
 * The prefix alone decides. A new folder whose id starts with FM would get the form file, template
 * type '2' and a review process.
 */
const isForm = (folderId: string) => folderId.startsWith('FM')

/** All documents with their former versions. */
export const documents: Row[] = Object.entries(titles).flatMap(([folderId, names]) =>
  names.map((templateName, index) => ({
    folderId,
    templateName,
    fileTemplateType: isForm(folderId) ? '2' : '1',
    uploadDate: daysFromToday(-20 - index * 17),
    uploadUserName: personAt(index + 8),
    reviewProcessNames: isForm(folderId) ? '船长审核 → 海务部存档' : '',
    deptId: folderId === 'FM2' ? departments[index]!.deptId : '',
    deptVesselName: folderId === 'FM2' ? departments[index]!.deptName : '全部船舶',
    filePath: pathOf(isForm(folderId) ? form : manual),
    fileTemplateLogList: many(index % 3, (edition) => ({
      templateName: `${templateName}（第${3 - edition}版）`,
      modifyUserName: personAt(index + edition),
      modifyDate: daysFromToday(-20 - index * 17 - edition * 240),
      appendix: edition ? '' : manual,
      appendixSize: edition ? 0 : 1,
    })),
  })),
)

/** Documents that belong to no department are for all ships. */
export const isForShips = ({ deptId }: Row): boolean => !deptId

/**
 * Steps of 7 make neighbouring indexes land in different places of the list. There are 30
 * documents and 7 shares no factor with 30, so 30 successive indexes reach each document once: 1
 * gives place 7, and 5 gives 35 % 30 = 5. With 35 documents, only five would ever be reached.
 */
export const documentAt = (index: number): Row => documents[(index * 7) % documents.length]!

/**
 * The same array as in `titles`, not a copy. `intervalOf` looks for words in these names, so a
 * renamed form can get another interval.
 */
export const formNames = titles.FM1!

/** How often a form is filled in. */
export const intervalOf = (formName: string): string =>
  /月度|演习|垃圾/.test(formName) ? '每月' : /许可证/.test(formName) ? '每次作业' : /审核|评审/.test(formName) ? '每年' : '每航次'
