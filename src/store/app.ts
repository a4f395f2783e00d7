import Cookies from 'js-cookie'
import { defineStore } from 'pinia'
import { detectInitialLanguage, type Language } from '@/lang'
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
    noUploadList: [] as unknown[],
    path: '',
    query: '' as unknown,
    folderId: undefined as unknown,
    folderName: undefined as unknown,
    language: detectInitialLanguage(),
    sidebar: { opened: !!Number(Cookies.get('sidebarStatus') ?? 1), withoutAnimation: false },
    size: Cookies.get('size') || 'medium',
    device: 'desktop',
    onLine: true,
  }),
  getters: {
    getNoUploadList: (state) => state.noUploadList,
  },
  actions: {
    clickFun(entry: FunMenuEntry) {
      const counted = ownTaps(this.funClickCount).find(({ ruleName }) => ruleName === entry.ruleName)
      if (counted) counted.count = (counted.count ?? 0) + 1
      else this.funClickCount.push({ ...entry, count: 1, userId: userInfo().userId })
      this.funClickCount.sort((one, other) => (other.count ?? 0) - (one.count ?? 0))
    },
    setNoUploadList(list: unknown[]) {
      this.noUploadList = list
    },
    setMovePath(path: string) {
      this.path = path
    },
    setMoveQuery(query: unknown) {
      this.query = query
    },
    setMoveFolderId(folderId: unknown) {
      this.folderId = folderId
    },
    setMoveFolderName(folderName: unknown) {
      this.folderName = folderName
    },
    setLanguage(language: Language) {
      this.language = language
      Cookies.set('language', language)
    },
    setSize(size: string) {
      this.size = size
      Cookies.set('size', size)
    },
    toggleSideBar() {
      this.sidebar = { opened: !this.sidebar.opened, withoutAnimation: false }
      Cookies.set('sidebarStatus', this.sidebar.opened ? '1' : '0')
    },
    closeSideBar({ withoutAnimation }: { withoutAnimation: boolean }) {
      this.sidebar = { opened: false, withoutAnimation }
      Cookies.set('sidebarStatus', '0')
    },
    toggleDevice(device: string) {
      this.device = device
    },
    setOnline(value: unknown) {
      this.onLine = Number(value) === 1
    },
  },
})
