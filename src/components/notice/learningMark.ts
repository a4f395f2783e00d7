import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Mark } from '@/shared/cells/card'

/** Marks what its receivers must learn and answer. */
export const learningMark = ({ learnFeedback }: Data): Mark | undefined =>
  learnFeedback ? { icon: 'bookmark', color: 'var(--waiting)', meaning: t('notice.noticeMainNavFK') } : undefined
