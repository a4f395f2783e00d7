import { dropScreen } from '@/router/keptScreens'
import { createSubmit, type SubmitOptions } from '@/shared/submit/createSubmit'
import { whenMessagesClosed } from '@/utils/dialogs'
import { isDecisionPending, trackDecision } from './pendingDecisions'

interface Deciding<Given extends unknown[]> extends Omit<SubmitOptions<Given>, 'refused' | 'unknown'> {
  taskId: () => unknown
  /** The name of the record's screen. */
  recordScreen: string
}

/** Sends what is decided about a task: once, from whichever screen, until the user has read how it ended. */
export function createDecision<Given extends unknown[]>({ taskId, recordScreen, onSuccess, ...what }: Deciding<Given>) {
  const decide = createSubmit({
    successMessage: 'showMessage.dragTheSuccess',
    errorMessage: 'showMessage.dragAndDropFailure',
    ...what,
    onSuccess() {
      // It needn't be asked for again before it is opened again.
      dropScreen(recordScreen)
      return onSuccess?.()
    },
  })

  /** A note doesn't keep anybody from tapping on: the buttons come back when it has gone. */
  async function untilRead(given: Given): Promise<void> {
    if (!(await decide(...given))) await whenMessagesClosed()
  }
  return async (...given: Given): Promise<void> => {
    if (!isDecisionPending(taskId())) await trackDecision(taskId(), untilRead(given))
  }
}
