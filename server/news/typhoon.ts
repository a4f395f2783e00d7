/*
 * Builds the HTML of an article about a typhoon. The text is put together once, on import, which
 * also stores its two pictures, so `storeUpload` must be ready by then.
 */
import { picture } from './pictures'

/**
 * The cells follow the order of the table's headings, and each row needs all six.
 */
const anchorages = [
  ['长江口外', '31°02′N 122°20′E', '24', '泥', '偏南风六级以下', '吴淞VHF 08'],
  ['舟山马峙', '29°56′N 122°16′E', '16', '泥沙', '偏北风八级以下', '舟山VHF 11'],
  ['厦门湾', '24°24′N 118°06′E', '14', '泥', '东北风九级以下', '厦门VHF 08'],
]

/**
 * Cells are inserted as markup, so a `<` or `&` in them must be escaped.
 */
const row = (cells: string[], tag = 'td') => `<tr>${cells.map((cell) => `<${tag}>${cell}</${tag}>`).join('')}</tr>`
/**
 * `size` is a piece of markup, so that a picture can have its size in attributes or in a style.
 */
const photo = (path: string, size: string) => `<p style="text-align: center"><img src="/files/${path}" ${size}></p>`

/** An article with typical markup: headings, a list, a table wider than a phone, pictures of a fixed size. */
export const typhoon = `
<p style="text-indent: 2em; line-height: 1.8">据气象部门预报，今年第14号台风将于未来72小时内进入东海南部，中心附近最大风力14级，并继续向西北方向移动。公司决定自即日起启动防台Ⅱ级响应，请各船立即对照执行。</p>
${photo(picture('harbour', 'storm').path, 'width="1600" height="1000"')}
<h2>一、在航船舶</h2>
<ol>
  <li>与台风中心保持200海里以上距离，必要时及早绕航或择地避风；</li>
  <li>每四小时向值班调度报告船位、航向、航速、气压和风浪；</li>
  <li>检查水密门、通风筒、舱盖和甲板可移动物件，并记入航海日志。</li>
</ol>
<h2>二、推荐避风锚地</h2>
<table border="1" style="white-space: nowrap">
  ${row(['锚地', '中心位置', '水深（米）', '底质', '适合风向', '联系频道'], 'th')}
  ${anchorages.map((cells) => row(cells)).join('\n  ')}
</table>
<h2>三、在港船舶</h2>
<p>与码头和代理确认防台计划，备妥主机，加强值班，增加系缆。<strong>装卸作业在风力达到七级前必须停止</strong>，软管和输油臂应提前拆离。</p>
${photo(picture('tanker', 'storm').path, 'style="width: 900px; height: 562px"')}
<h3>值班电话</h3>
<p>航运部24小时值班：021-5550-0100。最新台风路径见<a href="https://weather.example.com/typhoon" target="_blank">气象台网页</a>。</p>`
