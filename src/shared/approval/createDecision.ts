import { t } from '@/lang'
import { dropScreen } from '@/router/keptScreens'
import { submit, type SubmitOptions } from '@/shared/submit/createSubmit'
import { toast, whenMessagesClosed } from '@/utils/dialogs'
import { isDecisionPending, trackDecision } from '@/shared/submit/pendingDecisions'

interface DecisionOptions<Args extends unknown[]> extends SubmitOptions<Args> {
  taskId: () => unknown
  /** The route name of the record's screen. */
  recordScreen: string
}

/** Returns a function that submits a decision, unless one about the same task is pending on any screen. */
export function createDecision<Args extends unknown[]>({ taskId, recordScreen, onSuccess, ...more }: DecisionOptions<Args>) {
  const options: SubmitOptions<Args> = {
    successMessage: 'showMessage.dragTheSuccess',
    errorMessage: 'showMessage.dragAndDropFailure',
    ...more,
    onSuccess() {
      dropScreen(recordScreen)
      return onSuccess?.()
    },
  }

  async function decide(args: Args): Promise<void> {
    // An error toast doesn't block taps, so the buttons stay disabled until the toast has gone.
    if (!(await submit(options, args))) await whenMessagesClosed()
  }
  /** The task whose decision is being sent from here. A second tap on its button needs no message. */
  let sending: unknown
  return async (...args: Args): Promise<void> => {
    const task = taskId()
    if (isDecisionPending(task)) return sending === task ? undefined : toast(t('network.stillPending'))
    sending = task
    await trackDecision(task, decide(args))
    sending = undefined
  }
}
