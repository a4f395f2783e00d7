/*
 * Holds layout settings and handed-over data in one Pinia store. The actions for language, size
 * and side bar also write a cookie; the other fields are lost with the store.
 */
import Cookies from 'js-cookie'
import { defineStore } from 'pinia'
import type { Language } from '@/lang'
import { detectInitialLanguage } from '@/utils/deviceLanguage'

/** The state of a desktop layout, and data that screens of the cloud disk pass to each other. */
export const useAppState = defineStore('appState', {
  // Without a cookie, `?? 1` opens the side bar. "0" becomes 0 and a text such as "open" becomes
  // NaN, and both mean closed.
  state: () => ({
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
      // Written after the state has changed, as "1" or "0", which `Number` can read at the next
      // start.
      Cookies.set('sidebarStatus', this.sidebar.opened ? '1' : '0')
    },
    closeSideBar({ withoutAnimation }: { withoutAnimation: boolean }) {
      this.sidebar = { opened: false, withoutAnimation }
      Cookies.set('sidebarStatus', '0')
    },
    toggleDevice(device: string) {
      this.device = device
    },
    // Whatever `Number` turns into 1 is online, so 1, "1" and true are; 0 and undefined (NaN) are
    // not.
    setOnline(value: unknown) {
      this.onLine = Number(value) === 1
    },
  },
})
