import { createHash } from 'node:crypto'
import { mkdirSync, realpathSync, rmSync } from 'node:fs'
import { connect, createServer, type Server } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** Thrown when another server lives in the folder: the two would write over each other's saves. */
export class FolderInUse extends Error {}

/** Tells a folder from all others, in hexadecimal digits. */
export function keyOf(folder: string): string {
  mkdirSync(folder, { recursive: true })
  return createHash('sha256').update(realpathSync(folder)).digest('hex').slice(0, 16)
}

/** The address of a local socket that belongs to the folder: the system closes it with the process, however that ends. */
function addressOf(folder: string): string {
  const name = `kitchen-${keyOf(folder)}`
  return process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), name)
}

const listen = (address: string): Promise<Server> =>
  new Promise((resolve, reject) => {
    const server = createServer(socket => socket.destroy())
    server.once('error', reject)
    server.listen(address, () => resolve(server.unref()))
  })

const answers = (address: string): Promise<boolean> =>
  new Promise(resolve => {
    const socket = connect(address, () => {
      socket.destroy()
      resolve(true)
    })
    socket.on('error', () => resolve(false))
  })

/** Keeps other servers out of a folder until the answered function is called. */
export async function lockFolder(folder: string): Promise<() => void> {
  const address = addressOf(folder)
  let server: Server
  try {
    server = await listen(address)
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error
    if (await answers(address)) throw new FolderInUse(`another server uses the folder '${folder}'`)
    // A server that crashed left the name behind.
    rmSync(address, { force: true })
    server = await listen(address)
  }
  const unlock = () => {
    process.off('exit', unlock)
    server.close()
  }
  process.once('exit', unlock)
  return unlock
}
