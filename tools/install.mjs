// Runs with Node.js alone, also with an old one: nothing is installed yet.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'
import { isWithin } from './versions.mjs'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
const stamp = 'node_modules/.installed'

/** Installs the packages when they are missing or older than the lock file, then runs a script of this folder. */
export async function installAndRun(script) {
  process.chdir(root)
  const { node } = JSON.parse(readFileSync('package.json', 'utf8')).engines
  if (!isWithin(process.versions.node, node)) {
    console.error(`Node.js ${node} is needed; this is ${process.versions.node}`)
    process.exit(1)
  }
  const wanted = createHash('md5').update(readFileSync('package-lock.json')).digest('hex')
  if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== wanted) {
    console.log('installing packages …')
    const options = { stdio: 'inherit', shell: process.platform === 'win32' }
    const { status } = spawnSync('npm', ['install', '--no-audit', '--no-fund'], options)
    if (status !== 0) process.exit(status || 1)
    writeFileSync(stamp, wanted)
  }
  const { register } = await import('tsx/esm/api')
  register()
  await import(`./${script}`)
}
