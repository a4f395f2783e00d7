/*
 * Holds no English text for customer information.
 */
import type zh from '../zh/customerInformation'
import type { EnglishOf } from '../keys'

/**
 * The empty object passes the check only while EnglishOf requires no key.
 */
export default {} satisfies EnglishOf<typeof zh>
