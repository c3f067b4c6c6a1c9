import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

const cacheFolder = join(import.meta.dirname, '../../node_modules/.cache/content')

/** What this text made before, or what `make` makes now. The text must hold everything that the result depends on. */
export async function cached(recipe: string, make: () => Promise<Uint8Array>): Promise<Uint8Array> {
  const file = join(cacheFolder, createHash('sha256').update(recipe).digest('hex').slice(0, 32))
  if (existsSync(file)) return readFileSync(file)
  const bytes = await make()
  writeWhole(file, bytes)
  return bytes
}

/** Writes the file unless it holds the same already; a reader never sees half of it. */
export function writeWhole(file: string, bytes: Uint8Array | string): void {
  const content = Buffer.from(bytes as Uint8Array)
  if (existsSync(file) && readFileSync(file).equals(content)) return
  mkdirSync(dirname(file), { recursive: true })
  const draft = `${file}.${process.pid}.part`
  writeFileSync(draft, content)
  renameSync(draft, file)
}
