/*
 * Guards the layers of the program by reading its source text: each folder in the table is
 * searched for imports, and those leading outside its allowed paths are collected. Drawing has a
 * rule of its own, whatever the folder. All offenders are gathered before the check, so one
 * failure names them all.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'

/** What each room may import of ours, types aside. The content and the server take no more of the game than its formats. */
const rooms: [room: string, allowed: RegExp][] = [
  ['src/engine', /^src\/engine\//],
  ['src/launcher', /^src\/(launcher|engine)\//],
  ['src/game', /^src\/(game|engine)\//],
  ['src/game/base/rules', /^src\/game\/base\/(rules\/|tpl\/(TplType|cells)$|util\/def\/)/],
  ['assets', /^(assets|src)\//],
  [
    'content',
    /^(content\/|src\/engine\/assets\/manifest$|src\/game\/base\/(rules\/|tpl\/|util\/def\/|net\/ByteArray$)|assets\/res\/kit\/theme$)/,
  ],
  [
    'server',
    /^(server\/|content\/|src\/game\/(base\/((msg|rules|tpl|util\/def)\/|data\/\w+\/records$)|play\/\w+\/(messages|services|record|groups)$))/,
  ],
]

/**
 * Turns an import into a path from the root: relative names are joined to the file's folder, and
 * #game/Game becomes src/game/Game. Package names stay as they are.
 */
function targetOf(file: string, name: string): string {
  if (name.startsWith('.')) return join(dirname(file), name)
  return name
    .replace(/^#engine$/, 'src/engine/index')
    .replace(/^#kit$/, 'assets/res/kit/index')
    .replace(/^#/, 'src/')
}

test.each(rooms)('%s imports only what lies below it', (room, allowed) => {
  const wrong: string[] = []
  // Goes through subfolders too, so the files in src/game/base/rules are read twice and must
  // satisfy both src/game and their own narrower rule.
  for (const entry of readdirSync(room, { recursive: true, withFileTypes: true })) {
    if (!/\.tsx?$/.test(entry.name)) continue
    const file = join(entry.parentPath, entry.name)
    // Passes over statements that begin with import type or export type. [^'] also matches line
    // breaks, so imports spread over several lines are found.
    for (const [, name] of readFileSync(file, 'utf8').matchAll(/^(?:import|export) (?!type )[^']*?from '([^']+)'/gm)) {
      const target = targetOf(file, name!)
      // Packages are not ours and pass, unless they draw.
      const ours = /^(src|assets|content|server|tests|tools)\//.test(target)
      const draws = target.startsWith('pixi.js') || target.startsWith('src/engine/render')
      const mayDraw = file.startsWith('src/engine/render') || file === 'src/engine/browser.ts'
      if ((ours && !allowed.test(target)) || (draws && !mayDraw)) wrong.push(`${file}: ${name}`)
    }
  }
  expect(wrong).toEqual([])
})
