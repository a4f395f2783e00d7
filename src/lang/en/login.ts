/*
 * Holds no English login text of its own.
 */
import type zh from '../zh/login'
import type { EnglishOf } from '../keys'

/**
 * start.ts and index.ts both import this default, so it has to stay even while empty.
 */
export default {} satisfies EnglishOf<typeof zh>
