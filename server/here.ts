import { FolderInUse, keyOf } from './lock'
import { type GameServer, startServer } from './server'

const SAVES = '.saves'

/** Each folder has a port of its own, so that open pages find the server again when it is started anew. */
const usualPort = () => 20000 + (Number.parseInt(keyOf(SAVES), 16) % 10000)

async function start(): Promise<GameServer> {
  const asked = Number(process.env.PORT)
  if (asked) return startServer({ port: asked, saves: SAVES })
  try {
    return await startServer({ port: usualPort(), saves: SAVES })
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error
    return startServer({ saves: SAVES })
  }
}

/** Starts the server that keeps the saves of this folder. */
export async function startHere(): Promise<GameServer> {
  const server = await start().catch(error => {
    if (!(error instanceof FolderInUse)) throw error
    console.error('The game runs from this folder already: its address stands in the window where it was started.')
    process.exit(1)
  })
  server.world.saveAtEnd()
  return server
}
