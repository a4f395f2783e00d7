import annualTraining from './annualTraining'
import app from './app'
import bj from './bj'
import business from './business'
import button from './button'
import cg from './cg'
import changePassword from './changePassword'
import common from './common'
import commonMessage from './commonMessage'
import cost from './cost'
import crew from './crew'
import crewManage from './crewManage'
import customerInformation from './customerInformation'
import cw from './cw'
import deploy from './deploy'
import dispatch from './dispatch'
import energy from './energy'
import funs from './funs'
import home from './home'
import insp from './insp'
import knowledge from './knowledge'
import login from './login'
import ma from './ma'
import map from './map'
import materialSupplement from './materialSupplement'
import message from './message'
import msg from './msg'
import navbar from './navbar'
import navigation from './navigation'
import navigational from './navigational'
import network from './network'
import news from './news'
import notice from './notice'
import oil from './oil'
import operation from './operation'
import route from './route'
import rp from './rp'
import salaryInfo from './salaryInfo'
import sea from './sea'
import serviceProvider from './serviceProvider'
import setting from './setting'
import settlementManagement from './settlementManagement'
import shipInformation from './shipInformation'
import shipRepairManagement from './shipRepairManagement'
import showMessage from './showMessage'
import sparesSupplement from './sparesSupplement'
import systemModular from './systemModular'
import tagsView from './tagsView'
import task from './task'
import trainingManagement from './trainingManagement'
import user from './user'
import userInfo from './userInfo'
import waste from './waste'
import wb from './wb'
import zs from './zs'

export default {
  annualTraining,
  app,
  bj,
  business,
  button,
  cg,
  changePassword,
  common,
  commonMessage,
  cost,
  crew,
  crewManage,
  customerInformation,
  cw,
  deploy,
  dispatch,
  energy,
  funs,
  home,
  insp,
  knowledge,
  login,
  ma,
  map,
  materialSupplement,
  message,
  msg,
  navbar,
  navigation,
  navigational,
  network,
  news,
  notice,
  oil,
  operation,
  route,
  rp,
  salaryInfo,
  sea,
  serviceProvider,
  setting,
  settlementManagement,
  shipInformation,
  shipRepairManagement,
  showMessage,
  sparesSupplement,
  systemModular,
  tagsView,
  task,
  trainingManagement,
  user,
  userInfo,
  waste,
  wb,
  zs,
}
