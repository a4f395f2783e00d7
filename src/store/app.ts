import { defineStore } from 'pinia'
import { userInfo } from '@/utils/session'

/** An entry of the function menu, as it was first tapped. */
export interface FunMenuEntry {
  /** The name of the permission group. It identifies the entry. */
  ruleName: string
  zhName: string
  icon: string
  routerName: string
  isShow: number
  businessType: string
  count?: number
  /** The user who tapped the entry. Older versions didn't store one. */
  userId?: string
}

/** The entries that the current user has tapped. Several users may share the phone. */
export const ownTaps = (entries: readonly FunMenuEntry[]): FunMenuEntry[] =>
  entries.filter(({ userId }) => !userId || userId === userInfo().userId)

export const useAppStore = defineStore('app', {
  state: () => ({
    /** The tapped entries of all users of this phone, the most tapped first. */
    funClickCount: [] as FunMenuEntry[],
  }),
  actions: {
    clickFun(entry: FunMenuEntry) {
      const existing = ownTaps(this.funClickCount).find(({ ruleName }) => ruleName === entry.ruleName)
      if (existing) existing.count = (existing.count ?? 0) + 1
      else this.funClickCount.push({ ...entry, count: 1, userId: userInfo().userId })
      this.funClickCount.sort((a, b) => (b.count ?? 0) - (a.count ?? 0))
    },
  },
})
