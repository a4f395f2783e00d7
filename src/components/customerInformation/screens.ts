export { CoastalRefinery } from './CoastalRefinery'
export { RefineryTerminal } from './RefineryTerminal'
