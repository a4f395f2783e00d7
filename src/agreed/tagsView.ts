/*
 * Keeps two lists that change together but follow different rules. A tab is identified by its path
 * and can be fixed by `meta.affix`; a cached screen is identified by its route name and can be
 * kept out by `meta.noCache`. The actions for whole views call one action for each list, and these
 * also work alone.
 */
import { defineStore } from 'pinia'
import type { RouteLocationNormalized } from 'vue-router'

type Route = Pick<RouteLocationNormalized, 'name' | 'path' | 'meta'>
type VisitedView = Route & { title: string }

/** The visited screens, for a row of tabs, and the names of those that are cached. */
export const useTagsViewStore = defineStore('tagsView', {
  state: () => ({
    visitedViews: [] as VisitedView[],
    cachedViews: [] as Route['name'][],
  }),
  actions: {
    addView(route: Route) {
      this.addVisitedView(route)
      this.addCachedView(route)
    },
    addVisitedView(route: Route) {
      // A repeated visit leaves the tab, its position and its title as they are.
      if (this.visitedViews.some(({ path }) => path === route.path)) return
      this.visitedViews.push({ ...route, title: String(route.meta.title || 'no-name') })
    },
    addCachedView({ name, meta }: Route) {
      if (!this.cachedViews.includes(name) && !meta.noCache) this.cachedViews.push(name)
    },
    // Changes the tab in place, so it keeps its position. A path without a tab is ignored.
    updateVisitedView(route: Route) {
      const view = this.visitedViews.find(({ path }) => path === route.path)
      if (view) Object.assign(view, route)
    },

    // The actions that delete return copies of the remaining lists.
    delView(route: Route) {
      return { visitedViews: this.delVisitedView(route), cachedViews: this.delCachedView(route) }
    },
    delVisitedView(route: Route) {
      const index = this.visitedViews.findIndex(({ path }) => path === route.path)
      // Without this check, an index of -1 would make `splice` remove the last tab.
      if (index >= 0) this.visitedViews.splice(index, 1)
      return [...this.visitedViews]
    },
    delCachedView({ name }: Route) {
      this.cachedViews = this.cachedViews.filter((cached) => cached !== name)
      return [...this.cachedViews]
    },
    delOthersViews(route: Route) {
      return { visitedViews: this.delOthersVisitedViews(route), cachedViews: this.delOthersCachedViews(route) }
    },
    delOthersVisitedViews(route: Route) {
      this.visitedViews = this.visitedViews.filter(({ path, meta }) => meta.affix || path === route.path)
      return [...this.visitedViews]
    },
    delOthersCachedViews({ name }: Route) {
      // A name that isn't cached changes nothing; otherwise a screen with `noCache` could get into
      // the list here.
      if (this.cachedViews.includes(name)) this.cachedViews = [name]
      return [...this.cachedViews]
    },
    delAllViews() {
      return { visitedViews: this.delAllVisitedViews(), cachedViews: this.delAllCachedViews() }
    },
    delAllVisitedViews() {
      this.visitedViews = this.visitedViews.filter(({ meta }) => meta.affix)
      return [...this.visitedViews]
    },
    // Drops the names of fixed tabs as well. The returned array is a new one, separate from the
    // state.
    delAllCachedViews() {
      this.cachedViews = []
      return []
    },
  },
})
