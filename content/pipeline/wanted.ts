import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

const root = join(import.meta.dirname, '../..')

/** Literals that are whole paths; paths with holes are covered by what the tables and recipes name. */
const literal = /['"`]((?:img|spine|music)\/[^'"`${}\s]*[^'"`${}\s/])['"`](?!\s*\+)/g

/** Every picture, skeleton and sound path that the code and the layouts spell out. */
export function pathsInCode(): Set<string> {
  const found = new Set<string>()
  for (const folder of ['src', 'assets', 'content/tables']) {
    if (!existsSync(join(root, folder))) continue
    for (const entry of readdirSync(join(root, folder), { recursive: true, withFileTypes: true })) {
      if (!entry.isFile() || !/\.tsx?$/.test(entry.name)) continue
      for (const [, path] of readFileSync(join(entry.parentPath, entry.name), 'utf8').matchAll(literal)) found.add(path)
    }
  }
  return found
}
