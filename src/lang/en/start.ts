import app from './app'
import common from './common'
import login from './login'
import message from './message'
import network from './network'

/** What the login screen and the dialogs need; the other texts arrive behind them. */
export default { app, common, login, message, network }
