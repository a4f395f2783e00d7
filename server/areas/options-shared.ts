/*
 * Looks up code lists by the code in the query and renames their fields for each call. Three
 * tables serve three kinds of call, and the company parameters may be overlaid with the sister
 * company's lists. The handlers pass through rows, which picks the list and turns its entries into
 * objects; parameterRows fixes the format that the parameter calls share.
 */
import { cargoOwners, sisterCompany } from '../firm/fleet'
import type { Kit } from '../kit'

/**
 * Each entry is a tuple in the order key, Chinese name, English name; rows spreads it into the
 * arguments of make, so the order matters.
 */
type Codes = Record<string, [key: string, name: string, nameEn: string][]>

/** The lists in which the sister company differs. */
const parametersOfSister: Codes = {
  CURRENCY: [
    ['1', '新加坡元', 'SGD'],
    ['2', '美元', 'USD'],
    ['3', '人民币', 'CNY'],
  ],
}

/**
 * Keys are written out because they need not be consecutive: SERVICER_SERVICE_TYPE goes from '4'
 * to '6', and the servicer list of the business options compares with that '6'. The cargo owners
 * are the exception, numbered from '1' by position.
 */
const parameters: Codes = {
  CURRENCY: [
    ['1', '人民币', 'CNY'],
    ['2', '美元', 'USD'],
    ['3', '新加坡元', 'SGD'],
  ],
  INVOICE_FLAG: [
    ['1', '增值税专用发票', 'Special VAT invoice'],
    ['2', '增值税普通发票', 'Ordinary VAT invoice'],
    ['3', '无发票', 'No invoice'],
  ],
  SETTLEMENT_FLAG: [
    ['1', '月结', 'Monthly'],
    ['2', '货到付款', 'On delivery'],
    ['3', '预付', 'In advance'],
  ],
  APPL_TYPE: [
    ['1', '常规申请', 'Regular'],
    ['2', '紧急申请', 'Urgent'],
    ['3', '坞修申请', 'For dry dock'],
  ],
  OPEN_PARITY_WAY: [
    ['1', '到期自动开启', 'Opens at the deadline'],
    ['2', '手动开启', 'Opened by hand'],
  ],
  PAY_TYPE: [
    ['1', '电汇', 'Bank transfer'],
    ['2', '支票', 'Cheque'],
    ['3', '现金', 'Cash'],
  ],
  DEVICE_LEVEL: [
    ['1', '关键设备', 'Critical'],
    ['2', '重要设备', 'Important'],
    ['3', '一般设备', 'Ordinary'],
  ],
  MAITAIN_CHECK_TYPE: [
    ['1', '日常检查', 'Daily inspection'],
    ['2', '月度检查', 'Monthly inspection'],
    ['3', '年度检验', 'Annual survey'],
  ],
  WORK_WAY: [
    ['1', '按运行时间', 'By running hours'],
    ['2', '按周期', 'By calendar'],
    ['3', '视情维修', 'On condition'],
  ],
  SERVICER_SERVICE_TYPE: [
    ['1', '备件供应', 'Spare parts'],
    ['2', '物料供应', 'Stores'],
    ['3', '船舶修理', 'Ship repair'],
    ['4', '港口代理', 'Port agency'],
    ['6', '船员派遣', 'Crewing'],
  ],
  OPERATION_TASK_BOOK_BUSINESS: [
    ['1', '航次租船', 'Voyage charter'],
    ['2', '连续航次租船', 'Consecutive voyages'],
    ['3', '包运合同', 'Contract of affreightment'],
  ],
  OPERATION_TASK_BOOK_OWNER: cargoOwners.map(({ name, nameEn }, index) => [String(index + 1), name, nameEn]),
  REVIEW_QUARTERLY: [
    ['1', '第一季度', 'First quarter'],
    ['2', '第二季度', 'Second quarter'],
    ['3', '第三季度', 'Third quarter'],
    ['4', '第四季度', 'Fourth quarter'],
  ],
  NEWS_TYPE: [
    ['1', '公司新闻', 'Company news'],
    ['2', '安全通报', 'Safety bulletins'],
    ['3', '行业动态', 'Industry news'],
  ],
}

const enumerations: Codes = {
  SEAFARER_STATUS: [
    ['ONBOARD', '在船', 'On board'],
    ['VACATION', '休假', 'On leave'],
    ['WAITING', '待派', 'Awaiting assignment'],
    ['LEFT', '离职', 'Left the company'],
  ],
}

const dropDowns: Codes = {
  SPAREPART_MEASUREMENT_UNIT: [
    ['1', '个', 'pc'],
    ['2', '套', 'set'],
    ['3', '件', 'item'],
    ['4', '千克', 'kg'],
    ['5', '米', 'm'],
  ],
}

/** Code lists that all areas use. */
export default function ({ read }: Kit) {
  // Both paths give the same answer. For the sister company the spread replaces a list as a whole:
  // CURRENCY key '1' is then SGD instead of CNY, while the lists it does not name stay as they
  // are.
  for (const path of ['parameterTenant', 'querySystemParameter']) {
    read(`/parameterCompany/query/${path}`, ({ query }) =>
      parameterRows(query.constCode, query.compId === sisterCompany.compId ? { ...parameters, ...parametersOfSister } : parameters),
    )
  }
  // Takes no account of the company, so CURRENCY here has CNY as '1' for all.
  read('/compParameter/query/selectList', ({ query }) => parameterRows(query.constCode))
  // The code arrives as enumCode in this call, while the others read constCode.
  read('/enums/query/getEnumsList', ({ query }) =>
    rows(enumerations, query.enumCode, (enumKey, enumValue, enumEnValue) => ({ enumKey, enumValue, enumEnValue })),
  )
  read('/customDropDown/query/customDropDown', ({ query }) =>
    rows(dropDowns, query.constCode, (constKey, constValue, constValueEn) => ({ constKey, constValue, constValueEn })),
  )
}

/**
 * A missing code becomes an empty one, and a code without a list gives no rows instead of an
 * error. As make follows the parameter with the default, callers pass the code even when it is
 * undefined.
 */
const rows = (codes: Codes, code = '', make: (key: string, name: string, nameEn: string) => object) =>
  (codes[code] ?? []).map((entry) => make(...entry))

/**
 * The key also serves as parameterId, so an id is unique only within its own list. Without a
 * second argument the general parameters apply.
 */
const parameterRows = (code?: string, codes = parameters) =>
  rows(codes, code, (parameterKey, parameterValue, parameterValueEn) => ({
    parameterId: parameterKey,
    parameterKey,
    parameterValue,
    parameterValueEn,
  }))
