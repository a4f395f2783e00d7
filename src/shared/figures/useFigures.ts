import { ref, shallowRef } from 'vue'
import type { Data } from '@/api/call'
import type { ApiResponse } from '@/utils/request'

/** Figures that come as a whole. Those on screen stay when asking again fails; an answer to an earlier question is dropped. */
export function useFigures(ask: () => Promise<ApiResponse<Data>>) {
  const rows = shallowRef<Data[]>([])
  const loading = ref(false)
  let asked = 0

  async function load(): Promise<void> {
    const own = ++asked
    loading.value = true
    try {
      const { data } = await ask()
      if (own === asked) rows.value = Array.isArray(data) ? data : (data?.records ?? [])
    } catch {
      // The HTTP client has said what is wrong.
    } finally {
      if (own === asked) loading.value = false
    }
  }

  return { rows, loading, load }
}
