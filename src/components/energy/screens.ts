export { applOil } from './applOil'
