import { h } from 'vue'
import type { Data } from '@/api/call'
import { t } from '@/lang'
import { isFilled } from '@/shared/forms/checks'
import { isSet } from '@/utils/isSet'

/** The colours of a certificate that is valid, runs out soon, or has run out. */
export const validityColors: Record<string, string> = {
  NORMAL: '#22ab37',
  EARLYWARNING: '#f5a632',
  OVERDUE: '#fc6666',
}

const inColor = (color: string | undefined, text: unknown) => h('span', { style: { color } }, String(text ?? ''))

/** Whether the text of this state names a number of days that the server hasn't sent. */
const lacksDays = ({ statusKey, days }: Data) => ['EARLYWARNING', 'OVERDUE'].includes(statusKey) && !isFilled(days)

const label = () => `${t('crewManage.cert.warnInAdvance')}：`

/** In the list of all certificates: for how many days a certificate is still valid, or has been expired. */
export function Validity({ record }: { record: Data }) {
  if (lacksDays(record)) return undefined
  const { statusKey, days } = record
  const texts: Record<string, () => string> = {
    NORMAL: () => t('crewManage.cert.normal'),
    EARLYWARNING: () => `${t('crewManage.cert.also')}${days}${t('crewManage.cert.daysDue')}`,
    OVERDUE: () => `${t('crewManage.cert.over')}${days}${t('crewManage.cert.days')}`,
  }
  return [label(), inColor(validityColors[statusKey], texts[statusKey]?.())]
}

/** In a seafarer's record: the server's text, then the days, which are Chinese in both languages. */
export function ValidityInRecord({ record }: { record: Data }) {
  const { statusKey, statusValue, days, displayFlag } = record
  const texts: Record<string, string> = {
    NORMAL: '正常',
    EARLYWARNING: `还有${days}天到期`,
    OVERDUE: `已超期${days}天`,
  }
  const color = validityColors[statusKey]
  const text = lacksDays(record) ? '' : texts[statusKey]
  return [label(), inColor(color, statusValue), ' ', inColor(isSet(displayFlag) ? color : undefined, text)]
}
