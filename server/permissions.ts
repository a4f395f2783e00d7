import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const source = join(import.meta.dirname, '../src')
const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) => /(?<!\.test)\.(ts|vue)$/.test(file))

/** Such as 'WorkRecord-View' or 'IsmFileLook', and whatever a menu names as the key of a cell. */
const key = /(?<=')(\w+-[A-Z][a-z]\w+|Ism\w+)(?='(?!:))|(?<=\bkey: ')[\w-]+(?=')/g

/** Every permission key of the application: each stands in its sources, beside what it opens. */
export const permissions = [...new Set(files.flatMap((file) => readFileSync(join(source, file), 'utf8').match(key) ?? []))]
