import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { firstCharacters } from './pipeline/font'
import { pathsInCode } from './pipeline/wanted'

/**
 * Writes the bundles below generated/: tables, pictures, skeletons, sounds, fonts. When nothing that they are made from
 * has changed since the last time, nothing is done; else only what changed is drawn anew.
 */
const root = join(import.meta.dirname, '..')
const stamp = join(root, 'generated/stamp')

/** All that shapes the bundles: the world itself, the formats of its files, and which pictures the code names. */
function sourcesNow(): string {
  const hash = createHash('sha256')
  const folders = [
    'content',
    'src/game/base/tpl',
    'src/game/base/net/ByteArray.ts',
    'assets/res/kit/theme.ts',
    'package-lock.json',
  ]
  for (const folder of folders) {
    const path = join(root, folder)
    const files = folder.includes('.')
      ? [path]
      : readdirSync(path, { recursive: true, withFileTypes: true })
          .filter(entry => entry.isFile())
          .map(entry => join(entry.parentPath, entry.name))
          .sort()
    for (const file of files) hash.update(file.slice(root.length)).update(readFileSync(file))
  }
  return hash
    .update(JSON.stringify(firstCharacters()))
    .update([...pathsInCode()].sort().join('\n'))
    .digest('hex')
}

const started = performance.now()
const sources = sourcesNow()
const built = ['resources', 'res', 'res1'].every(bundle => existsSync(join(root, 'generated', bundle, 'manifest.json')))
if (built && existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) {
  console.log('content: nothing has changed')
} else {
  rmSync(stamp, { force: true })
  const { buildWorld } = await import('./pipeline/world')
  if (await buildWorld()) writeFileSync(stamp, sources)
  else process.exitCode = 1
  console.log(`content: built in ${((performance.now() - started) / 1000).toFixed(1)} s`)
}
