import { accountList } from './accounts'
import { startServer } from './server'

/** Starts the server on the port in PORT, or on the first free one from 8080. */
async function start(port: number): Promise<void> {
  const running = await startServer(port).catch((failure) => {
    if (failure.code !== 'EADDRINUSE') throw failure
    return undefined
  })
  if (!running) {
    console.log(`Port ${port} is taken, trying ${port + 1}.`)
    return start(port + 1)
  }
  console.log(`\nVelmora is at ${running.url}\n\n${accountList}\n\nCtrl-C stops it.`)
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => running.stop().then(() => process.exit(0)))
  }
}

await start(Number(process.env.PORT) || 8080)
