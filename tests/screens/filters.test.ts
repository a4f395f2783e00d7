// @vitest-environment jsdom
import { testFilters } from './filters'
import { withRecords } from './sweep'

testFilters(withRecords.slice(0, withRecords.indexOf('operation/shipDispatch')))
