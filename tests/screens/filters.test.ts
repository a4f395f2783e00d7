// @vitest-environment jsdom
import { testFilters } from './filters'
import { areasWithRecords } from './sweep'

// The end is exclusive: furtherFilters.test.ts starts with 'operation/shipDispatch'.
testFilters(areasWithRecords.slice(0, areasWithRecords.indexOf('operation/shipDispatch')))
