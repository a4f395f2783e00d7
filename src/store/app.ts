import { defineStore } from 'pinia'
import { userInfo } from '@/utils/session'

/** An entry of the function menu, as it was first tapped. */
export interface FunMenuEntry {
  /** The name of its permission group, by which it is counted and found again. */
  ruleName: string
  zhName: string
  icon: string
  routerName: string
  isShow: number
  businessType: string
  count?: number
  /** Who tapped it; absent where that was not kept yet. */
  userId?: string
}

/** What the user has tapped, of all that was tapped on the phone. */
export const ownTaps = (entries: readonly FunMenuEntry[]): FunMenuEntry[] =>
  entries.filter(({ userId }) => !userId || userId === userInfo().userId)

export const useAppStore = defineStore('app', {
  state: () => ({
    /** The tapped entries of the function menu, most tapped first, of all who use the phone. */
    funClickCount: [] as FunMenuEntry[],
  }),
  actions: {
    clickFun(entry: FunMenuEntry) {
      const counted = ownTaps(this.funClickCount).find(({ ruleName }) => ruleName === entry.ruleName)
      if (counted) counted.count = (counted.count ?? 0) + 1
      else this.funClickCount.push({ ...entry, count: 1, userId: userInfo().userId })
      this.funClickCount.sort((one, other) => (other.count ?? 0) - (one.count ?? 0))
    },
  },
})
