/*
 * Holds the texts for ship types and navigational statuses in Chinese and English, keyed by code.
 * The two-digit types that combine a kind of ship with a cargo are generated from two short lists,
 * then merged with the types written out one by one. The statuses hang on the same table as
 * `navistat`, because their codes overlap with the ship types: 1 is a reserved type but also a
 * status. shipInfo.ts looks texts up by code and language.
 */
import type { Language } from '@/lang'

/**
 * Object keys are text, so 70 and '70' find the same entry. The type promises a text for every
 * key, but an unlisted code such as 123 gives undefined, which readers have to handle.
 */
export type ShipTexts = Record<string, Record<Language, string>>

/**
 * With one argument, the Chinese text serves for both languages, as the statuses need.
 */
const both = (zh: string, en = zh) => ({ zh, en })

/** Types of two digits: the first stands for the kind of ship, the second for its cargo. */
const kindsOfShip = {
  2: both('地效翼船(WIG)', 'Wing in ground (WIG)'),
  4: both('高速船 (HSC)', 'High speed craft (HSC)'),
  6: both('客船', 'Passenger'),
  7: both('货船', 'Cargo'),
  8: both('油船', 'Tanker'),
  9: both('其他', 'Other Type'),
}

/**
 * The cargo texts begin with their own comma, since they are appended directly to the name of the
 * ship.
 */
const reserved = both('，备用', ', Reserved for future use')
/**
 * The position in this list is the second digit of the type, so the order matters and there must
 * be ten entries. Position 3 is category C, which makes 73 "Cargo, Hazardous category C".
 */
const cargoes = [
  both('，全部', ', all ships of this type'),
  both('，A级', ', Hazardous category A'),
  both('，B级', ', Hazardous category B'),
  both('，C级', ', Hazardous category C'),
  both('，D级', ', Hazardous category D'),
  reserved,
  reserved,
  reserved,
  reserved,
  both('，备用', ', No additional information'),
]

/**
 * `Object.entries` gives the first digit as text, so '7' + 0 is '70' and not the sum 7. Six kinds
 * with ten cargoes make 60 types. `shipTypes` lists 29 and 99 after spreading these, and its own
 * texts for them win; placed before the spread, they would be lost.
 */
const typesWithCargo: ShipTexts = Object.fromEntries(
  Object.entries(kindsOfShip).flatMap(([firstDigit, ship]) =>
    cargoes.map((cargo, digit) => [firstDigit + digit, both(ship.zh + cargo.zh, ship.en + cargo.en)]),
  ),
)

const forFutureUse = both('备用', 'Reserved for future use')
/**
 * The index runs from 0 to 18, so this fills the types 1 to 19. Type 0 has its own text, and 20 is
 * the first of the generated ones.
 */
const reservedTypes: ShipTexts = Object.fromEntries(Array.from({ length: 19 }, (_, index) => [index + 1, forFutureUse]))

/** The types of the AIS standard and those of the ship-data service. */
const shipTypes: ShipTexts = {
  0: both('不可用（默认）', 'Not available (default)'),
  ...reservedTypes,
  ...typesWithCargo,
  29: both('地效翼船(WIG)，备用', 'Wing in ground (WIG), Reserved for future use'),
  99: both('其他，备用', 'Other Type, no additional information'),
  30: both('渔船', 'Fishing'),
  31: both('工作船', 'Towing'),
  32: both('工作船（船长＞200m或船宽＞25m）', 'Towing: length exceeds 200m or breadth exceeds 25m'),
  33: both('从事疏浚或水下作业的船舶', 'Dredging or underwater ops'),
  34: both('潜水工作船', 'Diving ops'),
  35: both('军用船舶', 'Military ops'),
  36: both('帆船', 'Sailing'),
  37: both('游乐船', 'Pleasure Craft'),
  38: both('已预留', 'Reserved'),
  39: both('已预留', 'Reserved'),
  50: both('引航船', 'Pilot Vessel'),
  51: both('救助船', 'Search and Rescue vessel'),
  52: both('拖船', 'Tug'),
  53: both('航标', 'Port Tender'),
  54: both('污染控制船', 'Anti-pollution equipment'),
  55: both('执法船', 'Law Enforcement'),
  56: both('备用-本地船只', 'Spare - Local Vessel'),
  57: both('备用-本地船只', 'Spare - Local Vessel'),
  58: both('医疗运输船', 'Medical Transport'),
  59: both('根据《无线电规则》第18号决议的非战斗舰', 'Noncombatant ship according to RR Resolution No. 18'),

  110100: both('货船', 'Cargo Ship'),
  110200: both('散货船', 'Bulk Carrier'),
  110300: both('杂货船', 'General Cargo Ship'),
  110400: both('多用途船', 'Multi-purpose Ship'),
  110500: both('冷藏船', 'Refrigerated Cargo Ship'),
  110600: both('滚装船', 'Ro-Ro Cargo Ship'),
  110700: both('车辆运输船', 'Vehicle Carrier'),
  110800: both('重大件运输船', 'Heavy Load Carrier'),
  110900: both('水泥运输船', 'Cement Carrier'),
  111100: both('其他货船', 'Other Cargos'),
  120100: both('集装箱船', 'Container Ship'),
  120200: both('支线集装箱船', 'Feeder Container Ship'),
  130100: both('油船', 'Tanker'),
  130200: both('原油船', 'Crude Oil Tanker'),
  130300: both('成品油船', 'Product Tanker'),
  130400: both('化学品船', 'Chemical Tanker'),
  130500: both('LPG', 'LPG Tanker'),
  130600: both('LNG', 'LNG Tanker'),
  130700: both('沥青船', 'Bitumen Tanker'),
  130800: both('油品/化学品船', 'Oil/Chemical Tanker'),
  130900: both('加油船', 'Bunkering Tanker'),
  131100: both('其他液货船', 'Other Tankers'),
  140100: both('拖船', 'Tug'),
  140200: both('引航船', 'Pilot Vessel'),
  140300: both('搜救船', 'Search and Rescue Vessel'),
  140400: both('挖泥船', 'Dredger'),
  140500: both('工程船', 'Engineering Vessel'),
  140600: both('海洋工程供应船', 'Offshore Supply Vessel'),
  140700: both('科考船', 'Research Vessel'),
  140800: both('执法船', 'Law Enforcement Vessel'),
  150100: both('渔船', 'Fishing Vessel'),
  150200: both('渔业加工船', 'Fish Factory Ship'),
  150300: both('渔业辅助船', 'Fishery Support Vessel'),
  160100: both('邮轮', 'Passenger(Cruise) Ship'),
  160200: both('客船', 'Passenger Ship'),
  160300: both('客滚船', 'Ro-Ro Passenger Ship'),
  160400: both('渡船', 'Ferry'),
  170100: both('高速船(HSC)', 'High speed craft(HSC)'),
  180100: both('航标', 'Port Tender'),
  180200: both('虚拟航标', 'Virtual Aid to Navigation'),
  190100: both('其他', 'Others Vessels'),
  190200: both('军用船舶', 'Military Vessel'),
  190300: both('帆船', 'Sailing Vessel'),
  190400: both('游艇', 'Pleasure Craft'),
  190500: both('地效翼船', 'Wing in Ground Craft'),
  190600: both('未知类型', 'Unknown Type'),
}

/** Navigational statuses; they are Chinese in both languages. */
const navistat: ShipTexts = {
  0: both('在航（主机推动）'),
  1: both('锚泊'),
  2: both('失控'),
  3: both('操纵受限'),
  4: both('吃水受限'),
  5: both('靠泊'),
  6: both('搁浅'),
  7: both('从事捕鱼'),
  8: both('靠船帆提供动力'),
  9: both('保留将来修订之用'),
  10: both('保留将来修订之用'),
  11: both('预留供将来使用'),
  12: both('预留供将来使用'),
  13: both('预留供将来使用'),
  14: both('AIS - SART'),
  15: both('未定义'),
}

/**
 * `Object.assign` adds `navistat` to `shipTypes` itself and returns that object. The name can't
 * collide with a type, as those keys are all digits.
 */
export const shipTypeTable = Object.assign(shipTypes, { navistat })
