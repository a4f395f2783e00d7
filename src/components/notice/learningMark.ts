import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Mark } from '@/shared/cells/card'
import { isSet } from '@/utils/isSet'

/** Marks information that its receivers must study and give feedback on. */
export const learningMark = ({ learnFeedback }: Data): Mark | undefined =>
  isSet(learnFeedback) ? { icon: 'bookmark', color: 'var(--waiting)', meaning: t('notice.noticeMainNavFK') } : undefined
