/*
 * Words connection and server failures in English, for the login screen as well as the rest.
 */
import type zh from '../zh/network'
import type { EnglishOf } from '../keys'

/**
 * Keep noAnswer and notSent apart: after noAnswer the request may have taken effect, so sending it
 * again could do it twice, while after notSent a retry repeats nothing. The numeric keys become
 * strings, so 403 and '403' find the same text. 400 is passed to EnglishOf as a second type
 * argument and has no entry here.
 */
export default {
  connectErr: 'Server lost connection',
  noAnswer: 'The server has not answered, so this may have worked or not. The list shows it: look there before you send it again.',
  notSent: 'There is no connection, so nothing was sent. Try again when it is back.',
  stillPending: 'This is still being processed. Please try again in a moment.',
  notLoaded: 'This could not be loaded. Check the connection and try again.',
  requestErr: 'Request failed',
  loginTimeout: 'Login timeout, please login again',
  endedElsewhere: 'A logout or a login on another page has ended this session. Please log in again.',
  timeout: "The network is in a mess, don't try to refresh the page~",
  403: 'You do not have permission to do this, please contact the administrator to open ~',
  404: 'Sorry, the page could not be found, customer service phone +86-0755-31415926',
  500: 'You are not in the service area, please try again later~',
} satisfies EnglishOf<typeof zh, 400>
