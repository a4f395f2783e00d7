import { installDates } from './dates'

installDates()
