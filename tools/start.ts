/**
 * Opens a playable game on this machine: writes its content, starts the game server and serves the client; with
 * `--built` as a production build.
 */
import { build, createServer, preview } from 'vite'
import { startHere } from '../server/here'
import { runScript } from './run'

process.env.VITE_SERVICES = (await startHere()).address

console.log('writing the game content …')
if (!runScript('content/build.ts')) process.exit(1)

const desktop = ['darwin', 'win32'].includes(process.platform) || process.env.DISPLAY || process.env.WAYLAND_DISPLAY
const options = { host: '127.0.0.1', open: !!desktop && !process.env.CI }
async function serve() {
  if (!process.argv.includes('--built')) return (await createServer({ logLevel: 'warn', server: options })).listen()
  console.log('building the client …')
  await build({ logLevel: 'warn' })
  return preview({ logLevel: 'warn', preview: options })
}
const server = await serve()
console.log(`\nThe game runs at ${server.resolvedUrls?.local[0]} (Ctrl+C ends it)`)
