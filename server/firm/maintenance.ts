/** The equipment of the sample ships, and its maintenance jobs. */
import { daysFromToday, people } from './fleet'

/**
 * `dailyHours` finds equipment by object identity, so jobs must refer to the constants below; a
 * copy with equal values would not be found.
 */
interface Equipment {
  deviceName: string
  /** The keys of its type, level and department in the filter options. */
  deviceTypeKey: string
  deviceLevelFlag: string
  deptId: string
  deptName: string
  deviceManagerId: string
  /**
   * Holds the role, such as 轮机长, and not the name of a person.
   */
  deviceManagerName: string
}

/**
 * `manager` is a zero-based place in `people`. The role found there decides the department: 轮机长
 * means the engine department, and every other role means deck. The id counts from one, so place 6
 * gives R07.
 */
function equipment(deviceName: string, deviceTypeKey: string, deviceLevelFlag: string, manager: number): Equipment {
  const isEngine = people[manager]!.role === '轮机长'
  return {
    deviceName,
    deviceTypeKey,
    deviceLevelFlag,
    deptId: isEngine ? 'D12' : 'D11',
    deptName: isEngine ? '轮机部' : '甲板部',
    deviceManagerId: `R0${manager + 1}`,
    deviceManagerName: people[manager]!.role,
  }
}

/**
 * Places in `people`, so they depend on the order of that list. If place 6 no longer held the 轮机长,
 * the engines would move to the deck department.
 */
const chiefEngineer = 6
const chiefOfficer = 2
const secondOfficer = 9

export const mainEngine = equipment('主机', '1', '1', chiefEngineer)
/**
 * The order matters: `dailyHours` gives these 8, 7 and 6 hours a day by place, and a job below
 * takes the first.
 */
export const generators = [1, 2, 3].map((number) => equipment(`${number}号发电柴油机`, '2', '1', chiefEngineer))
const lifeboats = equipment('救生艇及降落装置', '5', '1', secondOfficer)
const windlass = equipment('锚机', '3', '2', chiefOfficer)
const cargoPumps = equipment('货油泵', '4', '2', chiefOfficer)
/**
 * It shares the type key of the generators but has no entry in `dailyHours`, so its job has a
 * calendar interval.
 */
const emergencyGenerator = equipment('应急发电机', '2', '1', chiefEngineer)
const extinguishers = equipment('固定式二氧化碳灭火系统', '5', '1', secondOfficer)

/** Running hours per day. */
export const dailyHours = new Map<Equipment, number>([
  [mainEngine, 15.5],
  ...generators.map((generator, place) => [generator, 8 - place] as const),
])

export interface Job {
  equipment: Equipment
  plan: string
  done: string
  safety: string
  /** The interval in `unit`. A job without an interval is done once. */
  period?: number
  /**
   * A key of `daysIn`, or 小时 for running hours. It is empty for a job that is done once.
   */
  unit: string
  /** "1" if the interval is in running hours. */
  workWayKey: string
  parts: [name: string, code: string, unit: string, quantity: number][]
}

/**
 * `intervalOf` reads only `unit` and never this key, so the two must be kept in agreement by hand.
 */
const followsHours = '1'
const followsCalendar = '2'

export const jobs: Job[] = [
  {
    equipment: mainEngine,
    plan: '吊缸检修：拆检活塞、活塞环和缸套，测量磨损量，检查扫气口，更换密封件，装复后校对供油定时并试车。',
    done: '第三缸吊缸检修完成，缸套最大磨损0.42mm，在允许范围内；活塞环全部换新，试车正常。',
    safety: '工作前确认启动空气已切断并挂牌，盘车机已合上；吊运时下方不得站人，进入曲轴箱前须通风并检测含氧量。',
    period: 8000,
    unit: '小时',
    workWayKey: followsHours,
    parts: [
      ['活塞环', 'SP-ME-0312', '套', 1],
      ['气缸盖密封圈', 'SP-ME-0344', '只', 2],
    ],
  },
  {
    equipment: generators[0]!,
    plan: '更换滑油及滤器，清洁增压器滤网。',
    done: '滑油和滤器已更换，增压器滤网已清洁。',
    safety: '停机并挂牌，滑油温度降至40℃以下再放油。',
    period: 500,
    unit: '小时',
    workWayKey: followsHours,
    parts: [['滑油滤芯', 'SP-AE-0107', '只', 2]],
  },
  {
    equipment: lifeboats,
    plan: '检查救生艇、吊艇架、脱钩装置和艇机，启动艇机运转三分钟。',
    done: '左右艇检查完毕，艇机启动正常，脱钩装置已加油活络。',
    safety: '检查时艇内人员须系安全带，未经船长同意不得操作脱钩装置。',
    period: 1,
    unit: '周',
    workWayKey: followsCalendar,
    parts: [],
  },
  {
    equipment: windlass,
    plan: '检查刹车带磨损，离合器加油，测量绝缘。',
    done: '刹车带剩余厚度8mm，绝缘正常。',
    safety: '',
    period: 3,
    unit: '月',
    workWayKey: followsCalendar,
    parts: [['刹车带', 'SP-DK-0021', '副', 1]],
  },
  {
    equipment: cargoPumps,
    plan: '更换机械密封，检查轴承和联轴节对中。',
    done: '2号货油泵机械密封已换新，对中偏差0.03mm。',
    safety: '泵舱通风十五分钟以上，检测可燃气体后方可进入。',
    unit: '',
    workWayKey: '3',
    parts: [['机械密封', 'SP-CP-0208', '套', 1]],
  },
  {
    equipment: emergencyGenerator,
    plan: '启动试验并带载运转三十分钟。',
    done: '自动启动用时12秒，带载运转正常。',
    safety: '',
    period: 1,
    unit: '月',
    workWayKey: followsCalendar,
    parts: [],
  },
  {
    equipment: extinguishers,
    plan: '称量二氧化碳瓶，检查管路、喷嘴和报警。',
    done: '全部气瓶称重合格，报警正常。',
    safety: '称量前拆下瓶头阀的拉索，防止误释放；作业期间舱内不得有人。',
    period: 2,
    unit: '年',
    workWayKey: followsCalendar,
    parts: [],
  },
]

/**
 * 小时 is absent on purpose of the lookup in `intervalOf`, which then divides by the daily running
 * hours: 8000 hours at 15.5 a day are 516 days, and 500 hours at 8 a day are 62.5, rounded to 63.
 * Three months are 90 days.
 */
const daysIn: Record<string, number> = { 周: 7, 月: 30, 年: 365 }

/** The interval in days, or 0 for a job that is done once. */
export const intervalOf = ({ period = 0, unit, equipment }: Job): number =>
  Math.round(period * (daysIn[unit] ?? 1 / (dailyHours.get(equipment) ?? 1)))

/**
 * The day of the last reading relative to today, always in the past: -1, -5 and -9 for the first
 * three ships, then again from -1.
 */
const latestReading = (shipIndex: number) => -(shipIndex % 3) * 4 - 1

/** The running hours of an engine since it was installed. */
export function runningTime(shipIndex: number, engine: Equipment) {
  // Only the main engine and the three generators have daily hours, so no other equipment may be
  // passed in.
  const daily = dailyHours.get(engine)!
  // Days since the start of the timer. The total counts up to the last reading, not up to today:
  // for ship 0 and the main engine it is (900 - 1) * 15.5 = 13934.5, rounded to 13935.
  const age = 900 + shipIndex * 130
  return {
    timerStartupDate: daysFromToday(-age),
    clockRecordDate: daysFromToday(latestReading(shipIndex)),
    averageRunningTime: daily,
    totalRunningTime: Math.round((age + latestReading(shipIndex)) * daily),
  }
}
