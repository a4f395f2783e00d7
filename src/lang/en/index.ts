import app from './app'
import common from './common'
import funs from './funs'
import login from './login'
import message from './message'
import network from './network'
import route from './route'
import showMessage from './showMessage'
import word from './word'

/** The words that several areas or the shared parts read; they arrive with the home screen. */
export default {
  app,
  common,
  funs,
  login,
  message,
  network,
  route,
  showMessage,
  word,
}
