/*
 * Words general results and coded errors in English; both start.ts and index.ts include it, so the
 * login screen has the texts too.
 */
import type zh from '../zh/message'
import type { EnglishOf } from '../keys'

/**
 * The coded keys are the names by which a text is found, so renaming one cuts it off from its
 * code. The AUTH numbers go from 006 to 008.
 */
export default {
  message1: 'Successful operation',
  message2: 'operation failed',
  confirm: 'Confirm',
  cancel: 'Cancel',
  AUTH_001: 'The username or password you entered is incorrect.',
  AUTH_002: 'Account has been disabled',
  AUTH_003: 'The phone number does not exist',
  AUTH_004: 'Verification code is invalid',
  AUTH_005: 'The current password is incorrect',
  AUTH_006: 'The new password is the same as the original password',
  AUTH_008: 'The company name you entered is incorrect.',
  PAY_001: 'There is no workflow available for payment requests!',
  TRAVEL_001: 'There is no work flow available for travel expenses application!',
  REIMBURSE_001: 'There is no work flow available for reimbursement!',
  BILL_PAY_CHECK_ERROR: 'Billing status is wrong!',
} satisfies EnglishOf<typeof zh>
