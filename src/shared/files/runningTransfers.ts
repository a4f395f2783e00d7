/** The uploads and downloads that run in this browser tab, by id. Each controller ends the requests of its transfer. */
export const runningInThisPage = new Map<string, AbortController>()

const request = 'Which transfers are running?'
/** Not the Web Locks API, because browsers offer it only over https. */
const otherPages = new BroadcastChannel('velmora-transfers')
otherPages.addEventListener('message', ({ data }) => {
  if (data === request) otherPages.postMessage([...runningInThisPage.keys()])
})

/** On a slow phone, another page may be busy for a while before it responds. */
const timeout = 2000

/** The ids of the transfers that run in the other open pages. */
export async function runningInOtherPages(): Promise<Set<string>> {
  const ids = new Set<string>()
  const collect = ({ data }: MessageEvent) => {
    if (data !== request) for (const id of data) ids.add(id)
  }
  otherPages.addEventListener('message', collect)
  otherPages.postMessage(request)
  await new Promise((resolve) => setTimeout(resolve, timeout))
  otherPages.removeEventListener('message', collect)
  return ids
}
