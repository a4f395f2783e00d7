import agents from './operation/agents'
import cargo from './operation/cargo'
import declarations from './operation/declarations'
import dynamicReport from './operation/dynamicReport'
import menus from './operation/menus'
import options from './operation/options'
import schedule from './operation/schedule'
import voyages from './operation/voyages'

/** The words of the operations area, one file for each of its parts. */
export default {
  ...menus,
  ...dynamicReport,
  ...declarations,
  ...agents,
  ...voyages,
  ...schedule,
  ...cargo,
  ...options,
}
