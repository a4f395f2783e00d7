import { dropScreen } from '@/router/keptScreens'
import { sending, type Sending } from '@/shared/sending/sending'
import { whenRead } from '@/utils/dialogs'
import { isDeciding, whileDeciding } from './underWay'

interface Deciding<Given extends unknown[]> extends Omit<Sending<Given>, 'refused' | 'unknown'> {
  taskId: () => unknown
  /** The name of the record's screen. */
  recordScreen: string
}

/** Sends what is decided about a task: once, from whichever screen, until the user has read how it ended. */
export function deciding<Given extends unknown[]>({ taskId, recordScreen, next, ...what }: Deciding<Given>) {
  const decide = sending({
    done: 'showMessage.dragTheSuccess',
    refused: 'showMessage.dragAndDropFailure',
    ...what,
    next() {
      // It needn't be asked for again before it is opened again.
      dropScreen(recordScreen)
      return next?.()
    },
  })

  /** A note doesn't keep anybody from tapping on: the buttons come back when it has gone. */
  async function untilRead(given: Given): Promise<void> {
    if (!(await decide(...given))) await whenRead()
  }
  return async (...given: Given): Promise<void> => {
    if (!isDeciding(taskId())) await whileDeciding(taskId(), untilRead(given))
  }
}
