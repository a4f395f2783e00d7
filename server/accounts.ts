/*
 * Turns a short table of sample users into full account records, replacing positions in the lists
 * of people, departments and ships with the entries themselves. A row without `keys` gets the
 * whole permission list, so a row names keys only to restrict them. The records are shared objects
 * that the password reset in `areas/account.ts` changes in memory.
 */
import { departments, people, ships } from './firm/fleet'
import { permissions } from './permissions'

export interface Account {
  username: string
  password: string
  description: string
  person: (typeof people)[number]
  phone: string
  /** Missing for people without a main role. */
  roleId?: string
  deptId: string
  /** Only set for accounts of people on board. */
  vesselId?: string
  keys: string[]
  disabled?: boolean
}

/** The role that forwards regulatory notices. `server.ts` adds its id to the sample settings. */
export const deputyManagerRoleId = 'R05'

/**
 * Matches only the start of a key: one that begins with `Operation` but continues with none of the
 * three listed words is left out.
 */
const clerkKeys = permissions.filter((key) => /^(Operation(Scheduling|VefStatistics|ShippingBill)|Crew|Spare)/.test(key))

/**
 * The order of the rows matters, because the phone number ends in the row's index: the fourth row
 * gets 13800000003. `shipIndex` is compared with `undefined`, because 0 is a valid index.
 */
export const accounts: Account[] = [
  { username: 'manager', description: 'office manager, may do everything', person: 0, roleId: 'R01', dept: 0 },
  { username: 'captain', description: 'captain of the first ship', person: 1, roleId: 'R02', dept: 5, shipIndex: 0 },
  { username: 'officer', description: "ship's officer, sees the own department", person: 2, roleId: 'R03', dept: 5, shipIndex: 0 },
  { username: 'clerk', description: 'dispatcher with few permissions', person: 3, roleId: 'R04', dept: 0, keys: clerkKeys },
  { username: 'deputy', description: 'deputy manager', person: 4, roleId: deputyManagerRoleId, dept: 0 },
  { username: 'former', description: 'disabled account', person: 9, roleId: 'R06', dept: 0, disabled: true },
  { username: 'engineer', description: "ship's officer without a main role", person: 6, dept: 6, shipIndex: 0 },
].map(({ person, dept, shipIndex, keys = permissions, ...account }, index) => ({
  ...account,
  password: 'velmora6',
  person: people[person]!,
  phone: `1380000000${index}`,
  deptId: departments[dept]!.deptId,
  vesselId: shipIndex === undefined ? undefined : ships[shipIndex]!.vesselId,
  keys,
}))

/** Printed when the server starts. */
export const accountList = [
  `Accounts, all with the password ${accounts[0]!.password}:`,
  ...accounts.map(({ username, description }) => `  ${username.padEnd(10)}${description}`),
].join('\n')
