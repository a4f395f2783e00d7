// @vitest-environment jsdom
import { testFilters } from './filters'
import { areasWithRecords } from './sweep'

// Starts where filters.test.ts stops, so no area runs twice.
testFilters(areasWithRecords.slice(areasWithRecords.indexOf('operation/shipDispatch')))
