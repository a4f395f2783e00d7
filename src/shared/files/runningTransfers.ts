/** The ids of the transfers that this page is sending or fetching. */
export const runningInThisPage = new Set<string>()

const question = 'Which transfers are running?'
/** The browser's locks would tell as well, but they don't exist over plain http. */
const otherPages = new BroadcastChannel('velmora-transfers')
otherPages.addEventListener('message', ({ data }) => {
  if (data === question) otherPages.postMessage([...runningInThisPage])
})

/** On a slow phone, another page may be busy for a while before it answers. */
const longestAnswer = 2000

/** The ids of the transfers that run in the other open pages. */
export async function runningInOtherPages(): Promise<Set<string>> {
  const ids = new Set<string>()
  const collect = ({ data }: MessageEvent) => {
    if (data !== question) for (const id of data) ids.add(id)
  }
  otherPages.addEventListener('message', collect)
  otherPages.postMessage(question)
  await new Promise((resolve) => setTimeout(resolve, longestAnswer))
  otherPages.removeEventListener('message', collect)
  return ids
}
