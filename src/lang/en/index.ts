import app from './app'
import bj from './bj'
import business from './business'
import button from './button'
import cg from './cg'
import common from './common'
import commonMessage from './commonMessage'
import cost from './cost'
import crew from './crew'
import crewManage from './crewManage'
import cw from './cw'
import dispatch from './dispatch'
import energy from './energy'
import funs from './funs'
import home from './home'
import insp from './insp'
import login from './login'
import ma from './ma'
import materialSupplement from './materialSupplement'
import message from './message'
import msg from './msg'
import navigation from './navigation'
import navigational from './navigational'
import network from './network'
import notice from './notice'
import oil from './oil'
import operation from './operation'
import route from './route'
import rp from './rp'
import sea from './sea'
import settlementManagement from './settlementManagement'
import shipInformation from './shipInformation'
import shipRepairManagement from './shipRepairManagement'
import showMessage from './showMessage'
import sparesSupplement from './sparesSupplement'
import systemModular from './systemModular'
import task from './task'
import trainingManagement from './trainingManagement'
import userInfo from './userInfo'
import waste from './waste'
import wb from './wb'
import zs from './zs'

/** The words that several areas or the shared parts read; they arrive with the home screen. */
export default {
  app,
  bj,
  business,
  button,
  cg,
  common,
  commonMessage,
  cost,
  crew,
  crewManage,
  cw,
  dispatch,
  energy,
  funs,
  home,
  insp,
  login,
  ma,
  materialSupplement,
  message,
  msg,
  navigation,
  navigational,
  network,
  notice,
  oil,
  operation,
  route,
  rp,
  sea,
  settlementManagement,
  shipInformation,
  shipRepairManagement,
  showMessage,
  sparesSupplement,
  systemModular,
  task,
  trainingManagement,
  userInfo,
  waste,
  wb,
  zs,
}
