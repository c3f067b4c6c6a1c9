// Runs with Node.js alone: nothing is installed yet.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'
import { fileURLToPath } from 'node:url'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
const stamp = 'node_modules/.installed'

/** Installs the packages when they are missing or older than the lock file, then runs a script of this folder. */
export async function installAndRun(script) {
  if (Number(process.versions.node.split('.')[0]) < 20) {
    console.error(`Node.js 20 or newer is needed; this is ${process.versions.node}`)
    process.exit(1)
  }
  process.chdir(root)
  const wanted = createHash('md5').update(readFileSync('package-lock.json')).digest('hex')
  if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== wanted) {
    console.log('installing packages …')
    const options = { stdio: 'inherit', shell: process.platform === 'win32' }
    const { status } = spawnSync('npm', ['install', '--no-audit', '--no-fund'], options)
    if (status !== 0) process.exit(status ?? 1)
    writeFileSync(stamp, wanted)
  }
  const { register } = await import('tsx/esm/api')
  register()
  await import(`./${script}`)
}
