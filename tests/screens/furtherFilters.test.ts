// @vitest-environment jsdom
import { testFilters } from './filters'
import { withRecords } from './sweep'

testFilters(withRecords.slice(withRecords.indexOf('operation/shipDispatch')))
