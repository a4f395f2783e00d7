/*
 * Serves a fixed list of articles as news rows, page by page or one at a time by id. The rows are
 * built once, when the area is registered, and both calls read that same array. Ids, dates, times
 * and issuers are computed from an article's place in the list, so the order of the list decides
 * how old each article appears. Titles and contents pass through unchanged, including the markup
 * and scripts in them.
 */
import { daysFromToday, people } from '../firm/fleet'
import type { Kit } from '../kit'
import { picture } from '../news/pictures'
import { typhoon } from '../news/typhoon'
import { ignored, pageOf } from '../pages'

/**
 * The keys are what articles use as `type`, and each pair holds the id and the name sent to the
 * application. `as const` keeps the pairs as tuples, so that they can be destructured with exact
 * types below. A new kind of news needs an entry here before an article can use it.
 */
const types = { company: ['1', '公司新闻'], safety: ['2', '安全通报'], trade: ['3', '行业动态'] } as const

interface Article {
  title: string
  type: keyof typeof types
  /**
   * The arguments for `picture`, typed from its own signature, so a motif or mood that it doesn't
   * accept fails to compile. Articles without a cover get empty addresses.
   */
  cover?: Parameters<typeof picture>
  /**
   * The address takes several forms: with http or https, without any scheme, and once as a script.
   * It goes out unchanged as `websiteUrl`, so whoever shows it has to handle each form.
   */
  source?: [name: string, address: string]
  content: string
}

/** Markup with scripts, to try that the application runs none of them. */
const pasted = `
<style>body { display: none }</style>
<script>document.body.innerHTML = 'script'</script>
<p onclick="alert('click')">船岸视频会议系统已完成升级，画面更清晰，对卫星带宽的要求降低了一半。</p>
<img src="/files/none.png" onerror="document.body.innerHTML = 'image'">
<iframe src="https://tracker.example.com/"></iframe>
<p>操作说明见<a href="javascript:alert('link')">附件</a>，如有问题请联系信息中心。</p>`

/** Latest first. */
const articles: Article[] = [
  {
    title: '今年第14号台风逼近华东沿海，公司启动防台Ⅱ级响应，各船提前落实防台措施',
    type: 'safety',
    cover: ['lighthouse', 'storm'],
    source: ['东海气象服务网', 'https://weather.example.com/typhoon/14'],
    content: typhoon,
  },
  {
    title: '“远洋明珠”轮顺利完成坞修，提前两天恢复营运',
    type: 'company',
    cover: ['tanker', 'morning'],
    content: `<p>“远洋明珠”轮昨日上午驶离船坞，较计划提前两天。坞修期间完成了船底除锈油漆、螺旋桨抛光、海底阀检修和货油舱涂层修补，共计186项工程。</p>
<p>机务部对参与坞修的全体船员和监造人员表示感谢。</p>`,
  },
  {
    title: 'Port State Control: Fire Doors and Emergency Pumps in Focus',
    type: 'safety',
    source: ['Straits Maritime Bulletin', 'bulletin.example.com/psc/fire-safety'],
    content: `<p>Inspectors in several ports report the same findings again and again: fire doors held open with hooks, and emergency fire pumps that take minutes to build up pressure.</p>
<p>Masters are asked to test both this week, with the engine room blacked out, and to enter the result in the planned maintenance system.</p>`,
  },
  {
    title: '航煤运输需求回升，沿海成品油运价小幅上涨',
    type: 'trade',
    cover: ['harbour', 'day'],
    source: ['东方航运网', 'http://shipping.example.com/rates/jet-fuel'],
    content: `<p>受暑运航班增加带动，本月沿海航煤运量环比增长约百分之八，华东至华南航线运价每吨上涨三至五元。</p>
<p>业内人士预计，随着新增运力陆续投放，四季度运价将以平稳为主。</p>`,
  },
  {
    title: '公司召开季度安全生产例会',
    type: 'company',
    content: `<p>会议通报了上季度安全检查情况：共开展登轮检查23艘次，发现缺陷114项，整改完成率百分之九十七。</p>
<p>会议要求，各部门对重复出现的缺陷逐项分析原因，月底前提交纠正措施。</p>`,
  },
  {
    title: '“海鸿”轮船员救起两名落水渔民',
    type: 'company',
    cover: ['lifebuoy', 'day'],
    content: `<p>前天下午，“海鸿”轮航经舟山以东海域时，值班二副发现一艘渔船倾覆。船长立即组织施救，四十分钟后两名渔民被安全救起，身体状况良好。</p>`,
  },
  {
    title: '长江口深水航道临时交通管制提醒',
    type: 'safety',
    source: ['吴淞航行通告', 'https://notices.example.com/channel'],
    content: `<p>因疏浚作业，下周一至周三每日06:00至10:00，深水航道南侧实行单向通航。进出口船舶请提前与交管中心确认时间，并留足富余水深。</p>`,
  },
  {
    title: '船岸视频会议系统升级通知',
    type: 'company',
    source: ['信息中心', "javascript:alert('source')"],
    content: pasted,
  },
  {
    title: 'Ocean Pearl Passes Oil Major Vetting without Observations',
    type: 'company',
    cover: ['tanker', 'day'],
    content: `<p>The inspector spent nine hours on board in Singapore and left without a single observation. He praised the mooring equipment records and the cargo control room.</p><p>Well done to Captain Wang and his crew.</p>`,
  },
  {
    title: '关于加强货油舱惰性气体系统检查的通报',
    type: 'safety',
    content: `<p>近期一艘同类型船舶因甲板水封缺水导致油气倒流。请各船在下次装货前检查水封液位、止回阀和含氧量分析仪，并将校准记录上传。</p>`,
  },
  {
    title: '公司与东海石化续签年度包运合同',
    type: 'company',
    cover: ['harbour', 'evening'],
    content: `<p>根据合同，公司全年将承运成品油约180万吨，由六艘船舶执行，较上一年度增加两成。</p>`,
  },
  {
    title: '低硫燃油价格连续三周回落',
    type: 'trade',
    source: ['东方航运网', 'https://shipping.example.com/bunkers'],
    content: `<p>主要加油港低硫燃油现货价格连续三周下跌，累计跌幅约百分之六。分析认为，炼厂检修结束和库存回升是主要原因。</p>`,
  },
  {
    title: '“长风”轮开展弃船和人员落水演习',
    type: 'company',
    cover: ['lifebuoy', 'evening'],
    content: `<p>演习从警报响起到救生艇离水用时十一分钟。船长讲评时指出，艇内无线电话应在登艇前逐台试通。</p>`,
  },
  {
    title: '事故案例：高压油管泄漏引起机舱火灾',
    type: 'safety',
    content: `<p>泄漏的燃油喷到未包覆的排气管上起火。火灾在八分钟内由固定式细水雾系统扑灭，无人员伤亡。</p><p>请轮机长检查本船所有高压油管的双层护套和高温表面隔热。</p>`,
  },
  {
    title: 'Cat Fines Reported in Two Bunkering Ports',
    type: 'trade',
    source: ['Straits Maritime Bulletin', 'https://bulletin.example.com/bunkers/cat-fines'],
    content: `<p>Samples taken last week held up to 58 mg/kg of aluminium and silicon. Run both purifiers in series at reduced flow, and keep the settling tank above 85 °C.</p>`,
  },
  {
    title: '新员工入职培训班结业',
    type: 'company',
    cover: ['harbour', 'morning'],
    content: `<p>二十六名新员工完成了为期两周的培训，内容包括体系文件、船舶基础知识和登轮实习。</p>`,
  },
  {
    title: '港口国监督集中检查会战即将开始，请对照清单自查',
    type: 'safety',
    content: `<p>今年的主题是压载水管理。自查清单已发到各船邮箱，请于本月底前完成并由船长签字上传。</p>`,
  },
  {
    title: '全球成品油船队运力增速放缓',
    type: 'trade',
    cover: ['tanker', 'evening'],
    source: ['东方航运网', 'https://shipping.example.com/fleet'],
    content: `<p>上半年新船交付量同比下降，老旧船舶拆解增加，船队净增长不足百分之二。</p>`,
  },
  {
    title: '手机端审批功能上线，登轮也能处理待办',
    type: 'company',
    content: `<p>采购、维修和航次类单据现在可以在手机上查看和审批。弱网环境下内容会自动保留，恢复连接后可继续操作。</p>`,
  },
  {
    title: '冬季防冻防滑安全提示',
    type: 'safety',
    cover: ['tanker', 'storm'],
    content: `<p>北方港口气温将降至零度以下。请放空甲板消防水管，备好防滑沙，舷梯和通道及时除冰，夜间作业增加照明。</p>`,
  },
  {
    title: 'Free Calls Home from All Ships',
    type: 'company',
    cover: ['lighthouse', 'evening'],
    content: `<p>Every seafarer now has 60 minutes of satellite calls a month at the company's expense. Ask the master for your access code.</p>`,
  },
  {
    title: '岸电使用费补贴政策延长一年',
    type: 'trade',
    source: ['港口信息网', 'ports.example.com/shore-power'],
    content: `<p>符合条件的船舶靠港使用岸电，可继续享受电价优惠和优先靠泊。申请材料由代理统一提交。</p>`,
  },
  {
    title: '“金沙江”轮获评年度安全优秀船舶',
    type: 'company',
    cover: ['tanker', 'morning'],
    content: `<p>该轮连续十年无责任事故，全年各类外部检查平均缺陷数不足一项。</p>`,
  },
  {
    title: '引航员软梯布置不规范情况通报',
    type: 'safety',
    content: `<p>抽查的十二艘船舶中，有三艘的软梯边绳磨损，两艘的组合梯布置高度不符合要求。请大副本周内完成检查并拍照上传。</p>`,
  },
  {
    title: '公司员工健步走活动圆满结束',
    type: 'company',
    content: `<p>一百二十余名员工和家属参加了滨江八公里健步走，船员部获得团体第一名。</p>`,
  },
]

/** The news of the firm. */
export default function ({ read }: Kit) {
  // Inserting or moving an article changes the ids and dates of those after it, because both come
  // from the index. The first article is N1 and dated yesterday; each further one is eleven days
  // older, so the fourth is N4 and 34 days old. That is how the order of the list becomes the
  // order of the dates. An article without a source gets two empty strings, which keeps name and
  // address present in every row.
  const rows = articles.map(({ title, type, cover, source = ['', ''], content }, index) => {
    // The defaults apply to the empty object used when there is no cover, so both cover fields are
    // strings instead of undefined.
    const { path = '', id = '' } = cover ? picture(...cover) : {}
    const [typeId, typeName] = types[type]
    // The product modulo 10 is 0 or 5, so the hour is 08 for even and 13 for odd indexes, and the
    // padding matters for the first. Minutes run from 10 to 59 and need no padding: index 3 gives
    // 13:11, as 51 modulo 50 is 1.
    const hour = String(8 + ((index * 5) % 10)).padStart(2, '0')
    return {
      id: `N${index + 1}`,
      title,
      typeId,
      typeName,
      createDate: `${daysFromToday(-1 - index * 11)} ${hour}:${10 + ((index * 17) % 50)}:00`,
      coverUrl: path,
      ossCoverUrl: id,
      issueUserName: people[(index * 3) % people.length]!.name,
      websiteName: source[0],
      websiteUrl: source[1],
      content,
    }
  })
  // The application may send a release flag and a user id, but the news is the same for everyone,
  // so both are marked as ignored instead of being matched against the rows.
  read('/announcementIssue/query/page', ({ query }) =>
    pageOf(rows, query, { customFilters: { releaseFlag: ignored, loginUserId: ignored } }),
  )
  // An unknown id finds no row and gives undefined. The row is the same object as in the page, so
  // the list already carries the full content.
  read('/announcementIssue/query/annoInfo', ({ query }) => rows.find(({ id }) => id === query.id))
}
