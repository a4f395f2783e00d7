/*
 * Words the results of saving and the prompts on leaving a page.
 */
import type zh from '../zh/showMessage'
import type { EnglishOf } from '../keys'

/**
 * backPrompt warns of input that would be lost, leaveWhileSending of input already on its way,
 * which leaving does not stop; swapping them would mislead the user.
 */
export default {
  hint: 'Warn',
  saveSuccessfully: 'Save Successfully',
  failToSave: 'Fail to save',
  dragTheSuccess: 'Successful operation',
  dragAndDropFailure: 'Operation failed',
  changedMeanwhile: 'The record has been dealt with or deleted in the meantime. Nothing was saved.',
  backPrompt: 'You have unsaved content, are you leaving the current page?',
  leaveWhileSending: 'Your input is still being sent, and this continues if you leave. Leave this page?',
  leave: 'Leave',
  stay: 'Stay',
} satisfies EnglishOf<typeof zh>
