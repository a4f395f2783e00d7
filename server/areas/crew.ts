/*
 * Builds the personal files of the seafarers, from certificates, service and family to contracts,
 * bank accounts and attachments, and serves them as paged lists. The builders take a seafarer and
 * an index: the seafarer gives the facts that must agree between lists, and the index varies the
 * rest. Only the main records become a resource with a detail route; the other lists go straight
 * to `crewPage`. Builders that return several rows for a seafarer are joined with `flatMap`, the
 * others with `map`.
 */
import {
  ashore,
  attachmentFields,
  crewPage,
  dateAfterJoining,
  daysOnBoard,
  momentOfJoining,
  nextChangeOf,
  onBoard,
  pick,
  reasons,
  seafarers,
  type Seafarer,
} from '../firm/crew'
import { company, daysFromToday, many, shipFields, ships } from '../firm/fleet'
import type { Kit, Row } from '../kit'
import { since, until } from '../pages'

const remarks = ['', '英语口语良好，可上外籍船。', '', '希望下一船期安排在春节之后。该船员在上一条船期间负责货油系统的日常维护，熟悉化学品船洗舱作业，建议优先安排同类型船舶。']

/** Leaves out the value in every nth record, because real records have gaps too. */
const unlessNth = (index: number, nth: number, value: unknown) => (index % nth ? value : '')

/**
 * The keys must cover every value of a seafarer's `education`, because `record` reads the entry
 * without a check. `years` gives both the date of enrolment and the numeral in `schoolSystem`,
 * whose digits end at four.
 */
const schools: Record<string, { names: string[]; years: number }> = {
  本科: { names: ['大连海事大学', '上海海事大学', '浙江海洋大学'], years: 4 },
  大专: { names: ['青岛远洋船员职业学院', '江苏航运职业技术学院'], years: 3 },
  中专: { names: ['舟山航海学校', '南京航运学校'], years: 3 },
  高中: { names: ['烟台第二中学'], years: 3 },
}

/**
 * Combines the seafarer's own facts with filler chosen by the index. The ship id is kept for
 * somebody ashore, while the ship's names and the joining date are blank, so an id alone doesn't
 * mean that he is on board.
 */
function record(one: Seafarer, index: number): Row {
  const [province, city] = one.home
  // Without a city the place ends after the province, so no stray 市 appears in the addresses.
  const place = `${province}省${city ? `${city}市` : ''}`
  const next = nextChangeOf(one)
  const studies = schools[one.education]!
  // Leaving school at 18 or a college at 22. Somebody born in 1990 with 本科 graduates in 2012 and,
  // after four years, must have enrolled in 2008.
  const graduation = Number(one.birthday.slice(0, 4)) + (one.education === '高中' ? 18 : 22)
  return {
    id: one.id,
    seafarerId: one.id,
    seafarerName: one.name,
    seafarerNameEn: one.nameEn,
    seafarerNumber: `CY-${1001 + index}`,
    seafarerIdNo: one.idNumber,
    statusKey: one.statusKey,
    dutyId: one.duty.dutyId,
    crtDutyName: one.duty.dutyName,
    applyDutyName: one.duty.dutyName,
    vesselId: one.ship.vesselId,
    vesselName: one.isOnBoard ? one.ship.vesselName : '',
    vesselNameEn: one.isOnBoard ? one.ship.vesselNameEn : '',
    ownedOutCompId: one.agent.id,
    ownedOutCompName: one.agent.name,
    socialSecurityKey: String((index % 2) + 1),
    downBoardReasonKeys: one.reason ? String(reasons.indexOf(one.reason) + 1) : '',
    onBoardDate: one.isOnBoard ? dateAfterJoining(one) : '',
    plannedOnBoardDate: next ? daysFromToday(next.inDays) : '',
    useVesselValue: one.ship.type,
    seafarerTypeValue: pick(['自有船员', '外派船员'], index),
    birthday: one.birthday,
    seafarerAge: `${one.age}.0`,
    seafarerSexValue: '男',
    nationalityValue: '中国',
    placeOfOriginProvValue: province,
    placeOfOriginCityValue: city,
    residenceType: pick(['城镇', '农村'], index),
    nation: '汉族',
    height: 165 + (index % 20),
    weight: 60 + (index % 25),
    shoeSize: 40 + (index % 5),
    suitSize: pick(['L', 'XL', 'XXL'], index),
    marriageStatusValue: one.age > 27 ? '已婚' : '未婚',
    childNum: one.age > 27 ? index % 3 : 0,
    bloodValue: pick(['A', 'B', 'O', 'AB'], index),
    politicalValue: pick(['群众', '中共党员'], index),
    healthy: '良好',
    safetyRecord: pick(['无事故', '', '无事故'], index),
    rewardsPunishments: pick(['', '年度安全标兵'], index),
    remark: pick(remarks, index),
    mobilePhone: one.phone,
    qqWechat: unlessNth(index, 4, `wx_${one.nameEn.toLowerCase().replace(' ', '')}`),
    email: unlessNth(index, 3, `${one.nameEn.toLowerCase().replace(' ', '.')}@example.com`),
    postCode: '264000',
    homeAddress: `${place}滨海路${index + 1}号`,
    censusRegister: place,
    school: pick(studies.names, index),
    schoolSystem: `${'零一二三四'[studies.years]}年`,
    educationValue: one.education,
    educationCertNo: `10151${graduation}05${String(index).padStart(4, '0')}`,
    enrollmentDate: `${graduation - studies.years}-09-01`,
    graduationDate: `${graduation}-07-01`,
    major: one.duty.dutyName.includes('轮') || one.duty.dutyName.includes('机') ? '轮机工程' : '航海技术',
    englishLevel: pick(['四级', '海员英语合格', '六级'], index),
    seafarerHeadimgAddress: index % 5 ? '' : 'F1',
  }
}

/**
 * The position plus one is the `certificateId`, so new names belong at the end.
 */
const certificateNames = ['适任证书', '基本安全培训合格证', '油船货物操作培训合格证', '海员证', '健康证明']

/**
 * Also called by `serving`, which needs only the states. The result depends on the index as well
 * as on the seafarer, so two callers get the same certificates only if they pass the same index.
 */
function certificates(one: Seafarer, index: number): Row[] {
  return certificateNames.map((certificateName, kind) => {
    // Days until expiry, from -25 to 1474. Index 0 starts at -25 with its first certificate and
    // reaches 172 with the second; the first one of index 1 has 28.
    const left = ((index * 53 + kind * 197) % 1500) - 25
    // A certificate that expires today is still a warning, and one with exactly 90 days left is
    // already normal. The three examples above give OVERDUE, NORMAL and EARLYWARNING.
    const statusKey = left < 0 ? 'OVERDUE' : left < 90 ? 'EARLYWARNING' : 'NORMAL'
    // Issue and expiry are both counted from `left`, so they stay 1825 days apart. `days` loses
    // its sign through `Math.abs`: 25 can mean left or overdue, and only `statusKey` tells which.
    // It is null where `index + kind` is divisible by 4.
    return {
      id: `CE${index}-${kind}`,
      seafarerId: one.id,
      seafarerName: one.name,
      ...shipFields(one.ship),
      ownedOutCompId: one.agent.id,
      ownedOutCompName: one.agent.name,
      crewStatusKey: one.isOnBoard ? '1' : '2',
      certificateId: String(kind + 1),
      certificateName,
      certificateNo: `${pick(['CHN', 'SHA', 'DLC'], kind)}${200_000 + index * 131 + kind}`,
      issueDate: daysFromToday(left - 1825),
      expireDate: daysFromToday(left),
      issueAddress: pick(['上海海事局', '大连海事局', '宁波海事局'], index),
      ...attachmentFields(index + kind, 'fileAddress', 'fileNum'),
      statusKey,
      statusValue: { NORMAL: '有效', EARLYWARNING: '预警', OVERDUE: '过期' }[statusKey],
      // Some certificates come without the number of days.
      days: (index + kind) % 4 ? Math.abs(left) : null,
      displayFlag: kind % 2 === 0,
      remark: statusKey === 'NORMAL' ? '' : '已通知本人办理换证。',
    }
  })
}

const flags = ['中国', '中国香港', '巴拿马']

/**
 * Lists the terms of service, latest first. A seafarer over 30 has two to four of them, a younger
 * one just one.
 */
const service = (one: Seafarer, index: number): Row[] =>
  many(one.age > 30 ? 2 + (index % 3) : 1, (earlier) => {
    // Term 0 is on the seafarer's own ship; the earlier ones take ships three places apart.
    const ship = earlier ? pick(ships, index + earlier * 3) : one.ship
    // Tonnage, flag and area depend on the ship's place in the fleet, not on the seafarer, so a
    // ship looks the same in everybody's history. Place 7 gives 5000 + 28777 % 25000 = 8777 tons.
    const place = ships.indexOf(ship)
    // Only the latest term can still be running, and then its leaving date is empty.
    const isPresent = one.isOnBoard && !earlier
    // Each earlier term starts 420 days before the next one, so terms don't overlap as long as
    // `daysOnBoard` is below 420.
    const joined = one.days + earlier * 420
    return {
      seafarerId: one.id,
      compName: earlier < 2 ? company.compName : '东海航运有限公司',
      ...shipFields(ship),
      vesselType: ship.type,
      grossTon: 5000 + ((place * 4111) % 25_000),
      vesselFlag: pick(flags, place),
      navigatingArea: pick(['沿海', '近海', '无限航区'], place),
      dutyName: one.duty.dutyName,
      onBoardTime: daysFromToday(-joined),
      downBoardDate: isPresent ? '' : daysFromToday(-joined + daysOnBoard),
    }
  })

/** `younger` is the difference from the seafarer's age in years. */
const relatives = [
  { relations: '父亲', parentageValue: '直系亲属', occupation: '退休', younger: -27, names: ['德明', '志远', '国庆'] },
  { relations: '妻子', parentageValue: '配偶', occupation: '教师', younger: 2, names: ['王玉兰', '刘秀英', '张敏', '李娟'] },
]

/**
 * The father must stay first in `relatives`, because seafarers up to 27 get only the first entry.
 * The same limit decides the marital status in `record`, so change both together.
 */
const family = (one: Seafarer, index: number): Row[] =>
  relatives.slice(0, one.age > 27 ? 2 : 1).map(({ younger, names, ...relative }, place) => {
    // For a seafarer born in 1990 this gives 1963 for the father and 1992 for the wife.
    const year = Number(one.birthday.slice(0, 4)) + younger
    // The father's name gets the first character of the seafarer's name in front; the wives' names
    // are already complete.
    return {
      ...relative,
      seafarerId: one.id,
      memberName: (place ? '' : one.name[0]) + pick(names, index),
      birthday: `${year}-03-12`,
      callPhone: `138${20_000_000 + index * 313 + place}`,
      contactAddress: `${one.home[0]}省滨海路${index + 1}号`,
      memberIdNo: unlessNth(index, 3, `370602${year}0312${1001 + index}`),
    }
  })

/**
 * Odd indexes have a second, earlier contract. It starts 400 days before the present joining date
 * and ends 160 days before it, as a contract runs for 240 days. Only the latest contract of
 * somebody on board is in force; among the ended ones, indexes divisible by 7 ended early.
 */
const contracts = (one: Seafarer, index: number): Row[] =>
  many(1 + (index % 2), (earlier) => ({
    seafarerId: one.id,
    seafarerName: one.name,
    contractNo: `HT-${dateAfterJoining(one, -earlier * 400).replaceAll('-', '')}-${index + 1}`,
    signDate: dateAfterJoining(one, -earlier * 400 - 5),
    contractStatusKey: one.isOnBoard && !earlier ? 'PERFORM' : index % 7 ? 'NORMALEND' : 'ACCIDENTALEND',
    beginDate: dateAfterJoining(one, -earlier * 400),
    endDate: dateAfterJoining(one, 240 - earlier * 400),
    ...attachmentFields(index + earlier, 'fileAddress', 'addressCount'),
  }))

/**
 * Returns a single row, not an array, so each seafarer has exactly one account.
 */
const accounts = (one: Seafarer, index: number): Row => ({
  seafarerId: one.id,
  bankAccountName: one.name,
  bankNo: `6222 0216 0200 ${1000 + index} 418`,
  openBank: pick(['中国工商银行', '中国银行', '中国建设银行'], index),
  openBankProvValue: one.home[0],
  relations: '本人',
  mobilePhone: one.phone,
  bankTransactionNo: `10245600${1000 + index}`,
  purpose: '工资',
  currencyValues: pick(['人民币', '人民币、美元'], index),
})

/**
 * The state and the reason both follow the parity of the index and have to be changed together:
 * even rows are black, odd ones white.
 */
const blacklisted = (one: Seafarer, index: number): Row => ({
  seafarerId: one.id,
  ...shipFields(one.ship),
  joinDate: dateAfterJoining(one, 100),
  statusKey: index % 2 ? 'WHITE' : 'BLACK',
  reason: index % 2 ? '情况核实后移出。' : '合同期内擅自离船。',
})

/**
 * The second attachment is dated three days before the first.
 */
const attachments = (one: Seafarer, index: number): Row[] =>
  [
    ['证书扫描件.png', 'F6', '412KB'],
    ['劳动合同.pdf', 'F2', '1.2MB'],
  ].map(([appendixName, appendixAddress, appendixSize], place) => ({
    seafarerId: one.id,
    appendixName,
    appendixAddress,
    appendixSize,
    uploadDate: daysFromToday(-index - place * 3),
  }))

/**
 * Describes a seafarer on board. `onBoardTime` is a number of days here, whereas `service` uses
 * the same field name for a date. The phone number is missing at the indexes 4, 13, 22 and so on,
 * where `index + 5` is divisible by 9. The certificate states are reduced to distinct values,
 * which `hasCertificate` searches.
 */
function serving(one: Seafarer, index: number): Row {
  return {
    seafarerId: one.id,
    seafarerName: one.name,
    ...shipFields(one.ship),
    dutyId: one.duty.dutyId,
    onDutyName: one.duty.dutyName,
    mobilePhone: unlessNth(index + 5, 9, one.phone),
    onBoardDate: momentOfJoining(one),
    onBoardTime: one.days,
    plannedDownDate: dateAfterJoining(one, 270),
    agreementFlag: index % 8 !== 5,
    onStatusKey: index % 11 === 3 ? 'SUBMIT' : '',
    crtStatusEnums: [...new Set(certificates(one, index).map(({ statusKey }) => statusKey))],
  }
}

/** Matches seafarers with at least one certificate in this state. */
const hasCertificate = ({ crtStatusEnums }: Row, state: string) => (crtStatusEnums as string[]).includes(state)

/** The seafarers, and all parts of their records. */
export default function (kit: Kit) {
  // The rows are identified by `seafarerId`, which `record` sets to the same value as `id`.
  const records = kit.resource('/crewSeafarerInfo', {
    detail: 'query/getSeafarerBySeafarerId',
    idParam: 'seafarerId',
    noWorkflow: true,
    rows: seafarers.map(record),
  })
  // Three date ranges can be combined here, so each bound is a filter of its own; the lists with a
  // single range use `periodParams` instead.
  crewPage(kit, '/crewSeafarerInfo/query/getPageBySeafarer', records, {
    customFilters: {
      cdis: 'dutyId',
      seafarerStatus: 'statusKey',
      outCompIds: 'ownedOutCompId',
      beginBirthday: since('birthday'),
      endBirthday: until('birthday'),
      beginOnday: since('plannedOnBoardDate'),
      endOnday: until('plannedOnBoardDate'),
      beginOnBoardDate: since('onBoardDate'),
      endOnBoardDate: until('onBoardDate'),
    },
  })
  // The parameter `onStatusKey` is matched against the certificate states, not against the row's
  // field of the same name, which holds 'SUBMIT' or ''.
  crewPage(kit, '/crewOnBoardSeafarerInfo/query/getPageByOnSeafarer', onBoard.map(serving), {
    dateField: 'plannedDownDate',
    periodParams: ['beginDownday', 'endDownday'],
    customFilters: { vesselIds: 'vesselId', onDutyIds: 'dutyId', onStatusKey: hasCertificate, crtStatuses: hasCertificate },
  })

  // Built once and shared by the two certificate lists, so both show the same rows. Only the first
  // of them adds filters for ship, state and agent.
  const allCertificates = seafarers.flatMap(certificates)
  crewPage(kit, '/crewSeafarerCertificateInfo/query/getPageBySefarerCertificate', allCertificates, {
    customFilters: { vesselIds: 'vesselId', statusStatus: 'statusKey', ownedOutCompIds: 'ownedOutCompId' },
  })
  crewPage(kit, '/crewSeafarerCertificateInfo/query/getPageBySefarerId', allCertificates)
  crewPage(
    kit,
    '/crewSeafarerServiceQualificationInfo/query/getPageBySeafarerService',
    seafarers.flatMap(service),
  )
  crewPage(kit, '/crewSeafarerFamilyInfo/query/getPageBySeafarerFamily', seafarers.flatMap(family))
  crewPage(kit, '/crewLabourContractInfo/query/getPageByCondition', seafarers.flatMap(contracts))
  crewPage(kit, '/crewSeafarerBankAccountInfo/query/getPageBySeafarerBank', seafarers.map(accounts))
  // The slice comes before `map`, so the indexes are 0 to 3 and the list has at most four rows,
  // alternating between black and white.
  crewPage(
    kit,
    '/crewSeafarerBlacklistInfo/query/getPageBlacklistsBySeafarerBlacklist',
    ashore.filter(({ statusKey }) => statusKey === 'LEFT').slice(0, 4).map(blacklisted),
  )
  crewPage(kit, '/crewSeafarerAppendixInfo/query/getPageByAppendixInfo', seafarers.flatMap(attachments))
}
